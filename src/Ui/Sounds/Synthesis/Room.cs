namespace Common.Sounds.Synthesis;

/// <summary>The echo of a small room: four delays that feed themselves, smeared by two more.</summary>
internal sealed class Room(float seconds, int side)
{
    private const float Muffling = 0.35f;
    private const float Smear = 0.5f;

    // without common factors, so that the echoes never fall together; the other ear hears them a little later
    private readonly Delay[] _echoes = [.. new[] { 1116, 1277, 1422, 1617 }.Select(length => new Delay(length + side, seconds))];
    private readonly Delay[] _smears = [new(556 + side, 0), new(225 + side, 0)];

    public float Next(float sample)
    {
        var sum = 0f;
        foreach (var echo in _echoes)
        {
            var late = echo.Read();
            echo.muffled += (late - echo.muffled) * (1 - Muffling);
            echo.Write(sample + echo.muffled * echo.feedback);
            sum += late;
        }
        foreach (var smear in _smears)
        {
            var late = smear.Read();
            smear.Write(sum + late * Smear);
            sum = late - sum * Smear;
        }
        return sum / _echoes.Length;
    }

    private sealed class Delay(int length, float seconds)
    {
        private readonly float[] _line = new float[length];
        private int _place;

        /// Leaves a thousandth after the room's time.
        public readonly float feedback = seconds == 0 ? 0 : MathF.Pow(0.001f, length / (seconds * Wave.Rate));
        public float muffled;

        public float Read() => _line[_place];

        public void Write(float sample)
        {
            _line[_place] = sample;
            if (++_place == length)
                _place = 0;
        }
    }
}
