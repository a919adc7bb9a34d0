namespace Client.Core.Ai.Shots;

/// <summary>A shot that can be played.</summary>
public sealed record Hit(HitWay hitWay, HitParameters hitParameters, float complexity, bool toPocketHit);
