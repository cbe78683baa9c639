/**
 * Makes a two-second tone in memory as a 44-byte header followed by 16,000 one-byte samples. The
 * header states rate, sample size and length again, so a change to one of these constants or to
 * the sample format has to reach its fields too.
 */
const RATE = 8000
const SECONDS = 2
const HEAD = 44

/** A voice message without words, as a WAV file. */
export function hum(): Buffer {
  const length = RATE * SECONDS
  const file = Buffer.alloc(HEAD + length)
  file.write('RIFF', 0)
  // The size leaves out the first eight bytes, the tag and this field itself: 44 - 8 + 16000 =
  // 16036.
  file.writeUInt32LE(HEAD - 8 + length, 4)
  file.write('WAVEfmt ', 8)
  file.writeUInt32LE(16, 16)
  // One channel of plain 8-bit samples.
  file.writeUInt16LE(1, 20)
  file.writeUInt16LE(1, 22)
  file.writeUInt32LE(RATE, 24)
  // Bytes per second equal the sample rate because a sample is one byte on one channel.
  file.writeUInt32LE(RATE, 28)
  file.writeUInt16LE(1, 32)
  file.writeUInt16LE(8, 34)
  file.write('data', 36)
  file.writeUInt32LE(length, 40)
  for (let sample = 0; sample < length; sample++) {
    const time = sample / RATE
    // Swells from 0 to 40 after one second and back to 0, so the sound neither starts nor ends
    // with a click.
    const loudness = 40 * Math.sin((Math.PI * time) / SECONDS) ** 2
    // Unsigned 8-bit sound rests at 128. With at most 40 either way the values stay between 88 and
    // 168 and cannot wrap round.
    file[HEAD + sample] = 128 + loudness * Math.sin(2 * Math.PI * (180 + 30 * Math.sin(5 * time)) * time)
  }
  return file
}
