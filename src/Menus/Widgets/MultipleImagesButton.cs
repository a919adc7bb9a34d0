using Orvex;
using QuarnMobile.Ui.GuiElemetns;

namespace Client.Ui;

/// <summary>A button without a face: the graphic beside it and any others fade to the colour of its state.</summary>
public sealed class MultipleImagesButton : KelvoBehavior, IPointerDown, IPointerUp
{
    public Graphic[] additionalTargetGraphics { get; set; } = [];
    public Color normalColor { get; set; } = Color.White;
    public Color pressedColor { get; set; } = Color.Hex(0xC8C8C8);
    public Color disabledColor { get; set; } = Color.Hex(0xC8C8C8, .5f);
    public float fadeDuration { get; set; } = .1f;

    public bool interactable
    {
        get;
        set
        {
            field = value;
            Fade(restingColor, fadeDuration);
        }
    } = true;

    private Color restingColor => interactable ? normalColor : disabledColor;

    public void OnPointerDown(PointerEvent pointer) => Fade(interactable ? pressedColor : disabledColor, fadeDuration);

    public void OnPointerUp(PointerEvent pointer) => Fade(restingColor, fadeDuration);

    protected override void OnEnabled() => Fade(restingColor, 0);

    private void Fade(Color color, float seconds)
    {
        if (!isActiveAndEnabled)
            return;
        StopProcedures();
        foreach (var graphic in GetComponents<Graphic>().Concat(additionalTargetGraphics))
        {
            var from = graphic.color;
            StartProcedure(new Tween(Ease.Linear).Play(seconds, share => graphic.color = Color.Lerp(from, color, share)));
        }
    }
}
