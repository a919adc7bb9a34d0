using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>The shapes of dialogs that several features share.</summary>
public abstract class BaseClosableMenu : ClosableMenu
{
    public IClickRegistrator backgroundCloseClickRegistrator => closeBackgroundClickRegistrator;

    protected Node WideDialog(params Node?[] content) => Dialog(1300, content);

    /// <param name="picture">Fills the field at the left.</param>
    protected Node DialogBeside(Node picture, params Node?[] content) => PictureDialog(Rarity.Rare, picture.Fill(), content);

    protected static Node Field(SKColor color, bool hasRays, params Node?[] content) =>
        Column(content).Spacing(Space.Row).On(new PictureField(color, hasRays, Corner.Row));
}
