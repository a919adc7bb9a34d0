using System.Numerics;

namespace Client.Core.Modes;

/// <summary>A puff where a ball is put.</summary>
public interface IBullsEyeBallFx
{
    void PlayOnPosition(Vector2 position);
}
