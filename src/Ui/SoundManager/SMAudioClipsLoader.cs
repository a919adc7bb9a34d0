using Orvex;

namespace QuarnMobile.SoundManager;

/// <summary>Keeps a clip's samples in memory for as long as anybody holds it.</summary>
public sealed class SMAudioClipsLoader
{
    private readonly Dictionary<AudioClip, int> _loadingCounts = [];

    public void Load(AudioClip clip)
    {
        var count = _loadingCounts.GetValueOrDefault(clip) + 1;
        _loadingCounts[clip] = count;
        if (count == 1)
            Engine.current.audio.Load(clip);
    }

    public void Unload(AudioClip clip)
    {
        var count = _loadingCounts.GetValueOrDefault(clip);
        if (count == 0)
            return;
        _loadingCounts[clip] = count - 1;
        if (count == 1)
            clip.Unload();
    }
}
