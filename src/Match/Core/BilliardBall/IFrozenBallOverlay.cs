using Orvex;

namespace Common.Core.BilliardBall;

public interface IFrozenBallOverlay
{
    /// <summary>Without a sprite the ball thaws, with a burst unless it happens immediately.</summary>
    void SetFrozenOverlay(Sprite? sprite, bool immediately);
    void SetSelectableHighlight(bool isHighlighted);
}
