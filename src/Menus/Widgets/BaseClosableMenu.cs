using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>A dialog that its button or a click beside it closes.</summary>
public abstract class BaseClosableMenu : BaseMenu, IClosable
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _backgroundCloseClickRegistrator;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator backgroundCloseClickRegistrator => _backgroundCloseClickRegistrator;
    IClickRegistrator IClosable.closeBackgroundClickRegistrator => _backgroundCloseClickRegistrator;

    protected Node WideDialog(params Node?[] content) => Dialog(1300, out _closeClickRegistrator, out _backgroundCloseClickRegistrator, content);

    /// <param name="picture">Fills the field at the left.</param>
    protected Node DialogBeside(Node picture, params Node?[] content) =>
        PictureDialog(Rarity.Rare, picture.Fill(), out _closeClickRegistrator, out _backgroundCloseClickRegistrator, content);

    protected static Node Field(SKColor color, bool hasRays, params Node?[] content) =>
        Column(content).Spacing(Space.Row).On(new PictureField(color, hasRays, Corner.Row));
}
