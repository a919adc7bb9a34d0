using Art.Theme;
using Common.GameplayProtocols.Player.Nickname;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.PlayerProfile;

/// <summary>The field takes anything: it is the server that says what is wrong with a name.</summary>
[Original("Prefabs/Menus/ChangeNicknameMenu")]
public sealed class ChangeNicknameMenu : ClosableMenu, IMenu<ChangeNicknameMenu.Context>
{
    private UiInputClickRegistrator _changeClickRegistrator;
    private Text _currentNickname;
    private TextInput _newNicknameInput;
    private Text _note;
    private int _maxLength;

    public IClickRegistrator changeClickRegistrator => _changeClickRegistrator;
    public string newNickname => _newNicknameInput.text;

    public void Prepare(Context context)
    {
        (_currentNickname.text, _maxLength) = (context.nickname, context.maxLength);
        _note.text = _newNicknameInput.text = "";
        _newNicknameInput.Focus();
    }

    public void ShowValidationException(ValidationException exception)
    {
        _note.text = Explain(exception, _maxLength);
        _newNicknameInput.Focus();
    }

    public override void ShowExample()
    {
        Prepare(new Context("Guest48213", 16));
        _newNicknameInput.text = "Marlowe the Magnificent";
        ShowValidationException(new MaxLengthExceededException());
        base.ShowExample();
    }

    internal static string Explain(ValidationException exception, int maxLength) => Texts.Get(exception switch
    {
        EmptyNameException => "NicknameEmpty",
        ForbiddenPatternException => "NicknameForbidden",
        MaxLengthExceededException => "NicknameTooLong",
        NonAvailableSymbolsException => "NicknameSymbols",
        NotTrimmedException => "NicknameNotTrimmed",
        _ => throw new ArgumentOutOfRangeException(nameof(exception)),
    }, maxLength);

    protected override void OnCreated() => _newNicknameInput.onSubmitted += _ => _changeClickRegistrator.Click();

    protected override Node Build() => Dialog(
        Text("NicknameTitle", DialogTitle),
        Row(Text("NicknameCurrent", Message), Text("", PosterHeading).As(out _currentNickname)).Spacing(Space.Snug),
        Column(Field("NicknamePlaceholder").As(out _newNicknameInput), Text("", Body).Style(Warning).Height(40).As(out _note)).Stretch().Spacing(Space.Small).Flex(),
        Buttons(Button(Start, "NicknameChange").As(out _changeClickRegistrator)));

    public sealed record Context(string nickname, int maxLength);
}
