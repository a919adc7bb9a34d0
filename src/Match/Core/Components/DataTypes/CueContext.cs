/*
 * Carries a cue's key, level and look; the reference fields stay null until the creator fills
 * them.
 */
using Orvex;

namespace Common.Core.Components.DataTypes;

public class CueContext
{
    public string key = null!;
    public int levelIndex;
    public bool hasPremiumTitle;
    public Gradient bodyBackgroundGradient = null!;
    public Gradient levelBackgroundGradient = null!;
}
