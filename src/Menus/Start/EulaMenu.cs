/*
 * Holds two start menus: one that asks for an age and links to the agreements, and a short notice
 * with a single button that comes before the system's tracking question. In both, Build fills the
 * private fields through out arguments, so it must run before Prepare or any property is used. The
 * age menu does not connect its slider to the number beside it: the owner reads ageSlider and
 * calls SetAge, and calls SetButtonsAvailable when the buttons should change their look.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.GraphicColorModifier;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.Widgets.HyperlinkWidget;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.EulaMenu;

/// <summary>Greets a player without an account and asks for an age.</summary>
[Original("Prefabs/Menus/EulaMenu")]
public sealed class EulaMenu : BaseMenu, IMenu<EulaMenu.Context>
{
    /// <summary>
    /// Top of the example's slider and also the age from which SetAge adds a plus.
    /// </summary>
    private const int HighestAge = 99;

    private IntSlider _ageSlider;
    private Text _ageText;
    private UiInputClickRegistrator _playInputClickRegistrator;
    private GraphicColorModifier _playGraphicColorModifier;
    private UiInputClickRegistrator _signInInputClickRegistrator;
    private GraphicColorModifier _signInGraphicColorModifier;
    private HyperlinkWidget _hyperlinkWidget;
    /// <summary>
    /// Sits on the same node as _hyperlinkWidget: this one fills in the addresses, the other serves
    /// the links.
    /// </summary>
    private TextLocalization _agreementsText;

    public ISlider<int> ageSlider => _ageSlider;
    public IUiInputClickRegistrator playInputClickRegistrator => _playInputClickRegistrator;
    public IUiInputClickRegistrator signInInputClickRegistrator => _signInInputClickRegistrator;
    public HyperlinkWidget hyperlinkWidget => _hyperlinkWidget;

    public void Prepare(Context context)
    {
        // The order of the two arguments has to match the places in the EulaAgreements pattern.
        _agreementsText.Format(context.eulaAgreementUrl, context.privacyPolicyUrl);
        _signInInputClickRegistrator.sceneObject.SetActive(context.canSignIn);
        _ageSlider.Prepare(context.ageSelection.minValue, context.ageSelection.maxValue, context.ageSelection.initialValue);
        SetButtonsAvailable(context.buttonsAvailable);
        // The ball reads "-" after Prepare whatever initialValue is, until somebody calls SetAge.
        SetAge(0);
    }

    /// <summary>Only their look: they take clicks either way.</summary>
    public void SetButtonsAvailable(bool areAvailable)
    {
        // 0 stands for the available look and 1 for the unavailable one, on both buttons alike.
        _playGraphicColorModifier.SetValue(areAvailable ? 0 : 1);
        _signInGraphicColorModifier.SetValue(areAvailable ? 0 : 1);
    }

    /// <summary>
    /// The first matching arm wins: 0 gives "-", 34 gives "34", and 99 or 120 gives "99+".
    /// </summary>
    public void SetAge(int age) => _ageText.text = age switch
    {
        < 1 => "-",
        >= HighestAge => $"{HighestAge}+",
        _ => $"{age}",
    };

    public override void ShowExample()
    {
        Prepare(new Context
        {
            buttonsAvailable = true, canSignIn = true, eulaAgreementUrl = "licence", privacyPolicyUrl = "privacy",
            ageSelection = new Context.AgeSelection { maxValue = HighestAge, initialValue = 34 },
        });
        // Prepare has just put "-" in the ball, so the example copies the slider's value there
        // itself.
        SetAge(_ageSlider.value);
        base.ShowExample();
    }

    protected override Node Build() => Notice(Palette.petrol, "lamp", "EulaTitle",
        Text("EulaAge", Message),
        Row(Slider(540).As(out _ageSlider), Spacer(), Ball(Palette.azure, 108, out _ageText)).Flex(),
        Pattern("EulaAgreements", Body, out _agreementsText).As(out _hyperlinkWidget),
        Buttons(
            BigButton(Other, "EulaSignIn").As(out _signInInputClickRegistrator).As(out _signInGraphicColorModifier),
            BigButton(Start, "EulaPlay").As(out _playInputClickRegistrator).As(out _playGraphicColorModifier)));

    public sealed class Context
    {
        public bool buttonsAvailable;
        public bool canSignIn;
        public required string eulaAgreementUrl;
        public required string privacyPolicyUrl;
        public required AgeSelection ageSelection;

        public sealed class AgeSelection
        {
            /// <summary>
            /// Is 0 when the initializer leaves it out, as in ShowExample; SetAge shows that end of
            /// the slider as "-".
            /// </summary>
            public int minValue;
            public int maxValue;
            public int initialValue;
        }
    }
}

/// <summary>Explains the system's question about tracking before it is asked.</summary>
[Original("Prefabs/Menus/AttPrecedeMenu")]
public sealed class AttPrecedeMenu : BaseMenu, IMenu
{
    private UiInputClickRegistrator _allowClickRegistrator;

    public IUiInputClickRegistrator allowClickRegistrator => _allowClickRegistrator;

    public void Prepare() { }

    protected override Node Build() => Notice(Palette.fern, "shield", "AttTitle",
        Text("AttText", Message),
        Buttons(Button(Start, "NoticeContinue").As(out _allowClickRegistrator)));
}
