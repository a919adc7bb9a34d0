using Orvex;

namespace Common.Ui.Buttons;

/// <summary>Remembers a click on its element: a touch that ends where it began and was no drag.</summary>
public sealed class UiInputClickRegistrator : KelvoBehavior, IUiInputClickRegistrator
{
    private UiInputEventListener? _uiInputEventListener;
    private bool _isClicked;
    private Action? _onClick;

    public event Action? onClickedSet;

    public bool isClicked => _isClicked;

    /// <summary>The listener beside it, unless another element is to be clicked.</summary>
    public UiInputEventListener uiInputEventListener
    {
        get => _uiInputEventListener ??= GetOrAdd<UiInputEventListener>();
        init => _uiInputEventListener = value;
    }

    /// <summary>For a key that stands for the button.</summary>
    public void Click()
    {
        _isClicked = true;
        onClickedSet?.Invoke();
        _onClick?.Invoke();
    }

    public void ResetClicked() => _isClicked = false;

    public void SetOnClick(Action? onClick) => _onClick = onClick;

    protected override void OnEnabled() => uiInputEventListener.onUp += OnUp;

    protected override void OnDisabled() => uiInputEventListener.onUp -= OnUp;

    private void OnUp(bool isDragging)
    {
        if (uiInputEventListener.isInArea && !uiInputEventListener.isResetInProgress && !isDragging)
            Click();
    }
}
