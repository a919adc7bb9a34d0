/*
 * Paints a button by its kind and state and keeps its contents in step. Changes of kind or state
 * end in Refresh, which redraws the face, moves the contents with it and recolours the inked texts
 * and signs, which in turn ask this ground for their ink. While enabled, it follows the press
 * controller's value to switch between normal and pressed.
 */
using System.Numerics;
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using SkiaSharp;

namespace Ui.Templates;

/// <summary>The body of a button, which sinks under the finger together with what stands on it.</summary>
public sealed class ButtonFace : Graphic, IGround
{
    /// <summary>
    /// A value of exactly .4 still counts as normal.
    /// </summary>
    private const float PressedFrom = .4f;

    private ButtonKind _kind;
    private ButtonState _state;
    private UiInputPressedController? _pressed;

    public ButtonKind kind
    {
        get => _kind;
        set
        {
            _kind = value;
            Refresh();
        }
    }

    /// <summary>
    /// Setting this refreshes nothing, so set it before the kind, whose setter does.
    /// </summary>
    public bool isRound { get; set; }

    /// <summary>A button that is off looks so; whether it can be clicked is up to who waits for the click.</summary>
    public bool isOff
    {
        get => _state == ButtonState.Off;
        set => SetState(value ? ButtonState.Off : ButtonState.Normal);
    }

    /// <summary>
    /// Quiet and loud texts get the same ink here; only kind and state decide.
    /// </summary>
    public Color Ink(bool isQuiet) => Buttons.Ink(_kind, _state).ToColor();

    protected override void OnCreated() => Refresh();

    protected override void OnEnabled()
    {
        _pressed = GetOrAdd<UiInputPressedController>();
        _pressed.onNormalizeValueChanged += Follow;
    }

    protected override void OnDisabled() => _pressed!.onNormalizeValueChanged -= Follow;

    protected override void Draw(SKCanvas canvas, Vector2 size) => Draw(canvas, size, _state);

    /// <summary>
    /// Only a normal button lights up; pressed and off keep their look.
    /// </summary>
    protected override void DrawLit(SKCanvas canvas, Vector2 size) => Draw(canvas, size, _state == ButtonState.Normal ? ButtonState.Hover : _state);

    private void Draw(SKCanvas canvas, Vector2 size, ButtonState state)
    {
        var rect = SKRect.Create(size.X, size.Y);
        if (isRound)
            Buttons.DrawRound(canvas, rect, _kind, state);
        else
            Buttons.Draw(canvas, rect, _kind, state);
    }

    private void Follow()
    {
        // Off wins over the finger: without this check a press would turn the button on again.
        if (!isOff)
            SetState(_pressed!.normalizedValue > PressedFrom ? ButtonState.Pressed : ButtonState.Normal);
    }

    private void SetState(ButtonState state)
    {
        if (_state == state)
            return;
        _state = state;
        Refresh();
    }

    /// <summary>
    /// Needs a LayoutGroup on the same object.
    /// </summary>
    private void Refresh()
    {
        SetDirty();
        // the label stands in the middle of the face, above the lip
        var height = Math.Max(rect.size.Y, 1);
        // Only top and bottom are used, so a square stands in for the real width. A face ending at
        // 64 of a height of 70 would give a bottom padding of 6.
        var face = Buttons.Face(SKRect.Create(height, height), _kind, _state, isRound);
        var group = GetComponent<LayoutGroup>()!;
        group.padding = group.padding with { top = face.Top, bottom = height - face.Bottom };
        var shadow = Buttons.InkShadow(_kind, _state).ToColor();
        foreach (var ink in GetComponentsInChildren<Inked>(true))
        {
            ink.Refresh();
            if (ink.GetComponent<Text>() is { } text)
                text.shadow = shadow;
        }
    }
}
