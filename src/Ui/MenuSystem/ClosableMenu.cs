using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>A dialog that its corner or a click beside it closes.</summary>
public abstract class ClosableMenu : BaseMenu, IClosable
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _closeBackgroundClickRegistrator;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator closeBackgroundClickRegistrator => _closeBackgroundClickRegistrator;

    /// <inheritdoc cref="Parts.Dialog{TClose,TBackground}(out TClose, out TBackground, Node[])"/>
    protected Node Dialog(params Node?[] content) => Parts.Dialog(out _closeClickRegistrator, out _closeBackgroundClickRegistrator, content);

    protected Node Dialog(float width, params Node?[] content) => Parts.Dialog(width, out _closeClickRegistrator, out _closeBackgroundClickRegistrator, content);

    /// <summary>With the thing it is about at the left, texts and choices beside it.</summary>
    protected Node PictureDialog(Rarity rarity, Node thing, params Node?[] content) =>
        Parts.PictureDialog(rarity, thing, out _closeClickRegistrator, out _closeBackgroundClickRegistrator, content);
}
