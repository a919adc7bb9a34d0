using Orvex;

namespace Ui.Templates;

/// <summary>Gives a text or a sign the colour that stands out on the ground below it, unless it has one of its own.</summary>
public sealed class Inked : Component
{
    private Color _given = Color.White;

    /// <summary>Captions and sentences step back behind titles and numbers.</summary>
    public bool isQuiet { get; set; }

    /// <summary>Gold instead, as deep as the ground asks for.</summary>
    public bool isGolden { get; set; }

    /// <summary>To be called when the ground changed.</summary>
    public void Refresh()
    {
        var graphic = GetComponent<Graphic>()!;
        if (graphic.color != _given)
            return;
        var ground = sceneObject.parent?.GetComponentInParent<IGround>();
        var ink = ground?.Ink(isQuiet) ?? (isQuiet ? Colors.Mist : Colors.Cream);
        if (isGolden)
            ink = ink == Colors.Ink ? Colors.DeepGold : Colors.Gold;
        // signs are painted in cream themselves
        graphic.color = _given = graphic is Image && ink == Colors.Cream ? Color.White : ink;
    }

    protected override void OnCreated() => Refresh();
}
