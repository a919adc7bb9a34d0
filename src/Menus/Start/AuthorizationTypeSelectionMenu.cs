/*
 * Shows a dialog with one button for signing in with Apple and one for Facebook, and hides the
 * button that the context rules out. Build lays out the dialog and fills the private click fields
 * through its out arguments. Prepare and the public properties work on what Build left there, so
 * Build has to run first. What a click leads to is up to whoever listens to the exposed
 * registrators.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

[Original("Prefabs/Menus/AuthorizationTypeSelectionMenu")]
public sealed class AuthorizationTypeSelectionMenu : BaseMenu, IMenu<AuthorizationTypeSelectionMenu.Context>
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _signInWithAppleClickRegistrator;
    private UiInputClickRegistrator _signInWithFacebookClickRegistrator;

    public IUiInputClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IUiInputClickRegistrator signInWithAppleClickRegistrator => _signInWithAppleClickRegistrator;
    public IUiInputClickRegistrator signInWithFacebookClickRegistrator => _signInWithFacebookClickRegistrator;

    /// <summary>
    /// The flags are independent: with Apple true and Facebook false only the Apple button shows.
    /// </summary>
    public void Prepare(Context context)
    {
        _signInWithAppleClickRegistrator.sceneObject.SetActive(context.canSignInWithApple);
        _signInWithFacebookClickRegistrator.sceneObject.SetActive(context.canSignInWithFacebook);
    }

    protected override Node Build() => PictureDialog(
        Rarity.Rare, Stack(Icon("key", 300)).Padding(0, Space.Padding), out _closeClickRegistrator, out UiInputClickRegistrator _,
        Text("SignInTitle", DialogTitle),
        Text("SignInText", Message),
        Column(
            Button(Other, "SignInApple").As(out _signInWithAppleClickRegistrator),
            Button(Other, "SignInFacebook").As(out _signInWithFacebookClickRegistrator)).Spacing(Space.Row).Stretch().Flex());

    public sealed class Context
    {
        public bool canSignInWithApple;
        public bool canSignInWithFacebook;
    }
}
