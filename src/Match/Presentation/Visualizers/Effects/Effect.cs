namespace Common.Core.Visualizers.Effects;

/// <param name="key">By which it is fired.</param>
/// <param name="template">What is played.</param>
/// <param name="secondsLength">How long others wait for it.</param>
/// <param name="poolPrewarmCount">How many are made in advance.</param>
public sealed record Effect(string key, BilliardEffect template, float secondsLength, int poolPrewarmCount = 1);
