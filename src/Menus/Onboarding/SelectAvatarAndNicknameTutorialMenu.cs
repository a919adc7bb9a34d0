using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.PlayerProfile;
using Client.Ui.SelectAvatarMenu;
using Common.AvatarProvider;
using Common.GameplayProtocols.Player.Nickname;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.UI.SelectAvatarAndNicknameTutorial;

/// <summary>The members' book: a new player chooses a face and a name.</summary>
[Original("Prefabs/Menus/SelectAvatarAndNicknameTutorialMenu")]
public sealed class SelectAvatarAndNicknameTutorialMenu : BaseMenu, IMenu<SelectAvatarAndNicknameTutorialMenu.Context>
{
    private const float PaperWidth = 1340;

    private AvatarsPanelWidget _avatarsPanelWidget;
    private NicknameInputWidget _nicknameInputWidget;
    private UiInputClickRegistrator _continueClickRegistrator;
    private SceneObject _avatarNotSetTooltip;
    private SceneObject _avatarErrorOutline;

    public IReadOnlyDictionary<IAvatarProvider, SelectAvatarWidget> avatarWidgets => _avatarsPanelWidget.avatarWidgets;
    public NicknameInputWidget nicknameInputWidget => _nicknameInputWidget;
    public IClickRegistrator continueClickRegistrator => _continueClickRegistrator;

    public void Prepare(Context context)
    {
        _avatarsPanelWidget.Fill(context.availableAvatars, context.defaultSelectedAvatar);
        _nicknameInputWidget.Prepare(context.maxNameLength);
        SetAvatarErrorActivity(false);
    }

    public void SelectAvatar(IAvatarProvider avatar)
    {
        _avatarsPanelWidget.SelectAvatar(avatar);
        _nicknameInputWidget.BeginEditing();
    }

    public void SetAvatarErrorActivity(bool isActive)
    {
        _avatarNotSetTooltip.SetActive(isActive);
        _avatarErrorOutline.SetActive(isActive);
    }

    public override void ShowExample()
    {
        Prepare(new([.. "fox bear panda cat rabbit penguin".Split(' ').Select(GoodExamples.Avatar)], null, 16));
        SetAvatarErrorActivity(true);
        _nicknameInputWidget.ShowValidationException(new EmptyNameException());
        base.ShowExample();
    }

    protected override void OnCreated() => _nicknameInputWidget.onSubmitted += _ => _continueClickRegistrator.Click();

    protected override Node Build() => Screen(Growing(Column(
            Text("OnboardingNameTitle", DialogTitle),
            Row(Text("OnboardingNameAvatar", Heading), Spacer(), Text("OnboardingNameNoAvatar", Strong).Style(Warning).As(out _avatarNotSetTooltip)),
            Stack(New(out _avatarsPanelWidget), NicknameInputWidget.ErrorOutline().As(out _avatarErrorOutline)).Stretch(),
            Text("OnboardingNameNickname", Heading),
            New(out _nicknameInputWidget),
            Row(BigButton(Start, "OnboardingContinue").Width(420).As(out _continueClickRegistrator)).Align(Anchor.Right))
        .Stretch().Padding(Space.Margin).Spacing(Space.Cards).On(new Paper(), true).Width(PaperWidth).Fit(false)));

    public sealed record Context(IReadOnlyList<IAvatarProvider> availableAvatars, IAvatarProvider? defaultSelectedAvatar, int maxNameLength);
}

public sealed class AvatarsPanelWidget : KelvoBehavior
{
    private const float Cell = 156;
    private const int Columns = 7;

    private SelectAvatarWidget _avatarWidgetPrefab;

    public IReadOnlyDictionary<IAvatarProvider, SelectAvatarWidget> avatarWidgets { get; private set; }

    public void Fill(IReadOnlyList<IAvatarProvider> avatars, IAvatarProvider? selected)
        => avatarWidgets = avatars.Zip(rect.ResizeGrid(_avatarWidgetPrefab, avatars.Count, (widget, i) =>
        {
            widget.SetAvatar(avatars[i]);
            widget.SetSelected(avatars[i] == selected);
            widget.SetUnwatched(false);
        })).ToDictionary();

    public void SelectAvatar(IAvatarProvider avatar)
    {
        var selected = avatarWidgets[avatar];
        foreach (var widget in avatarWidgets.Values)
            widget.SetSelected(widget == selected);
    }

    protected override Node Build()
    {
        Original(out _avatarWidgetPrefab);
        return Grid(Cell, Cell, Columns).Spacing(Space.Row).Padding(Space.Cards).Align(Anchor.Center).Style(Well);
    }
}

public sealed class NicknameInputWidget : KelvoBehavior
{
    private TextInput _nicknameInputField;
    private UiInputClickRegistrator _randomizeNicknameClickRegistrator;
    private SceneObject _errorOutline;
    private Text _note;
    private int _maxLength;

    public event Action<string> onNicknameChanged { add => _nicknameInputField.onValueChanged += value; remove => _nicknameInputField.onValueChanged -= value; }

    /// <summary>The editing has ended.</summary>
    public event Action<string> onNicknameSet { add => _nicknameInputField.onEnded += value; remove => _nicknameInputField.onEnded -= value; }

    /// <summary>Enter was pressed.</summary>
    public event Action<string> onSubmitted { add => _nicknameInputField.onSubmitted += value; remove => _nicknameInputField.onSubmitted -= value; }

    public IClickRegistrator randomizeNicknameClickRegistrator => _randomizeNicknameClickRegistrator;

    public void Prepare(int maxLength)
    {
        (_maxLength, _nicknameInputField.text) = (maxLength, "");
        HideValidationException();
        BeginEditing();
    }

    public void SetNickname(string nickname) => _nicknameInputField.text = nickname;

    public void BeginEditing() => _nicknameInputField.Focus();

    /// <summary>The field doesn't notice a click elsewhere that begins and ends within one frame.</summary>
    public void EndEditing() => _nicknameInputField.Leave();

    public void ShowValidationException(ValidationException exception) => ShowNote(ChangeNicknameMenu.Explain(exception, _maxLength));

    public void HideValidationException() => ShowNote("");

    internal static Node ErrorOutline() => Box().On(new Rim(Palette.cherry, Corner.Hollow)).Fill().Style(ClickThrough);

    protected override Node Build() => Column(
        Row(Field("NicknamePlaceholder").Width(0).Flex().As(out _nicknameInputField).Add(ErrorOutline().As(out _errorOutline)),
            Button(Other, "OnboardingNameSuggest").Width(340).As(out _randomizeNicknameClickRegistrator)).Spacing(Space.Row),
        Text("", Strong).Style(Warning).Height(36).As(out _note)).Stretch().Spacing(Space.Small);

    private void ShowNote(string note)
    {
        _note.text = note;
        _errorOutline.SetActive(note.Length > 0);
    }
}
