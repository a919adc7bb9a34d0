/*
 * What can be read about a cue: its key, level, title flag and background gradients.
 */
using Orvex;

namespace Common.Core.Components.Cue;

public interface IModel
{
    string key { get; }
    int levelIndex { get; }
    bool hasPremiumTitle { get; }
    Gradient bodyBackgroundGradient { get; }
    Gradient levelBackgroundGradient { get; }
}
