/*
 * Creates ball views from a single context record, so a further input can be added to the record
 * without changing the factory's method.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.BilliardBall;

public interface IBallViewFactory
{
    IBallView Create(BallViewContext context);
}

/// <summary>Not frozen unless a sprite says so.</summary>
public sealed record BallViewContext(SceneObject viewPrefab, string ballViewId, Vector3 initialPosition,
    Quaternion rotation, float radius, int texture, Sprite? frozenOverlaySprite = null);
