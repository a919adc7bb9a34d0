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

    /// <summary>Shows or hides the corner; the click beside the dialog stays.</summary>
    protected void SetClosable(bool isClosable) => _closeClickRegistrator.sceneObject.SetActive(isClosable);

    /// <summary>Paper over the blurred menu below it, as high as its content.</summary>
    protected Node Dialog(params Node?[] content) => Parts.Dialog(out _closeClickRegistrator, out _closeBackgroundClickRegistrator, content);

    protected Node Dialog(float width, params Node?[] content) => Parts.Dialog(width, out _closeClickRegistrator, out _closeBackgroundClickRegistrator, content);

    /// <summary>With the thing it is about at the left, texts and choices beside it.</summary>
    protected Node PictureDialog(Rarity rarity, Node thing, params Node?[] content) =>
        Parts.PictureDialog(rarity, thing, out _closeClickRegistrator, out _closeBackgroundClickRegistrator, content);
}
