using QuarnMobile.MathHelpers;

namespace Common.Ui.Buttons;

/// <summary>Remembers a click until it is reset.</summary>
public interface IClickRegistrator
{
    bool isClicked { get; }

    void ResetClicked();
}

/// <summary>A click on an element of the screen.</summary>
public interface IUiInputClickRegistrator : IClickRegistrator;

/// <summary>Remembers the direction of a swipe until it is reset.</summary>
public interface IUiInputSwipeRegistrator
{
    Vector2Int swipeVector { get; }

    void ResetSwipe();
}

/// <summary>A dialog that is left by its corner or by a click beside it.</summary>
public interface IClosable
{
    IClickRegistrator closeClickRegistrator { get; }
    IClickRegistrator closeBackgroundClickRegistrator { get; }
}

/// <summary>Stands for the latch of a button that may be replaced by another one.</summary>
public sealed class ClickRegistratorProxy : IClickRegistrator
{
    private IClickRegistrator? _target;

    public bool isClicked => _target is { isClicked: true };

    public void ResetClicked() => _target?.ResetClicked();

    /// <summary>Clicks made before, on either button, don't count.</summary>
    public void SetTarget(IClickRegistrator target)
    {
        ResetClicked();
        target.ResetClicked();
        _target = target;
    }

    public void ResetTarget()
    {
        ResetClicked();
        _target = null;
    }
}
