using System.Diagnostics;

namespace QuarnMobile.SoundManager;

/// <summary>What starting sounds costs, for the platform's diagnostic tools. Costs next to nothing while none listens.</summary>
public static class SMProfiler
{
    private static readonly ActivitySource _source = new("SoundManager");

    public static Activity? PlaySound() => _source.StartActivity("SoundManager.PlaySound");

    public static Activity? PlayMusic() => _source.StartActivity("SoundManager.PlayMusic");

    public static Activity? LoadBank() => _source.StartActivity("SoundManager.LoadBank");

    public static Activity? UnloadBank() => _source.StartActivity("SoundManager.UnloadBank");
}
