using System.Collections;
using Client.Player;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.Tutorial;
using Client.UI.SelectAvatarAndNicknameTutorial;
using Common.AvatarProvider;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Nickname;
using Common.NicknameValidator;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using static QuarnMobile.Analytics.Events.Client.Constants.MetaTutorials;

namespace Client.Scenarios.SelectAvatarAndNickname;

/// <summary>A welcome, then the choice of avatar and name. Nothing is sent until both will do.</summary>
public sealed class SelectAvatarAndNicknameTutorialScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly IPlayer _player = lobby.player;
    private readonly NicknameValidationConfig _rules = lobby.scenariosContext.configuration.nicknameValidationConfig;
    private readonly Sender _analytics = new(lobby.globalContext, NicknameAndAvatarChange.Name);
    private readonly CancellationToken _applied = new();
    private SelectAvatarAndNicknameTutorialMenu _menu = null!;
    private Choice? _selectedAvatar;
    private string _nickname = "";
    private int _currentNicknameIndex = -1;

    /// <summary>Why the field was emptied; it is said once more at Continue.</summary>
    private ValidationException? _nicknameValidationException;

    private NicknameInputWidget input => _menu.nicknameInputWidget;

    public IEnumerator Process() => lobby.RunWithoutTopPanel(ScreensProcess());

    private IEnumerator ScreensProcess()
    {
        yield return lobby.mainFlowMenuManager.ShowInformation<SecondStageOnboardingIntroMenu>(_analytics, NicknameAndAvatarChange.InvitationStep);
        var avatars = lobby.scenariosContext.playerAvatar;
        var placeholderKey = lobby.scenariosContext.configuration.avatarsConfig.placeholderAvatar.name;
        List<Choice> choices =
            [.. _player.avatarsCollectionModel.ownedAvatarKeys.Except([placeholderKey]).Select(key => new Choice(avatars.CreateAvatarFromKey(key), key))];
        if (_player.facebookModel.isAttached)
            choices.Insert(0, _selectedAvatar = new(avatars.CreateUrlAvatar(_player.facebookAvatarModel.avatarUrl), key: null));
        yield return lobby.mainFlowMenuManager.Run<SelectAvatarAndNicknameTutorialMenu, SelectAvatarAndNicknameTutorialMenu.Context>(
            new(choices.ConvertAll(choice => choice.avatar), _selectedAvatar?.avatar, _rules.maxNameLength), menu => LifecycleProcess(menu, choices));
    }

    private IEnumerator LifecycleProcess(SelectAvatarAndNicknameTutorialMenu menu, List<Choice> choices)
    {
        _menu = menu;
        input.onNicknameChanged += OnNicknameChanged;
        input.onNicknameSet += OnNicknameSet;
        if (_player.facebookModel.isAttached)
            FillIn(_player.nicknameModel.nickname);
        var clicks = new Builder()
            .AddAction(menu.continueClickRegistrator, ApplyAvatarAndNickname)
            .AddAction(input.randomizeNicknameClickRegistrator, RandomizeNickname);
        foreach (var choice in choices)
            clicks.AddAction(menu.avatarWidgets[choice.avatar].selectAvatarClickRegistrator, () => SelectAvatar(choice));
        yield return clicks.Build().LoopProcess(_applied);
        input.onNicknameChanged -= OnNicknameChanged;
        input.onNicknameSet -= OnNicknameSet;
    }

    private IEnumerator ApplyAvatarAndNickname()
    {
        input.EndEditing();
        _menu.SetAvatarErrorActivity(_selectedAvatar == null);
        if (_nickname == "")
        {
            input.ShowValidationException(_nicknameValidationException ?? new EmptyNameException());
            input.BeginEditing();
        }
        _nicknameValidationException = null;
        if (_nickname == "" || _selectedAvatar == null)
            yield break;

        var controller = _player.selectAvatarAndNicknameTutorialController;
        yield return (_selectedAvatar.key is { } key ? controller.ApplyAvatarAndNickname(key, _nickname) : controller.ApplyNickname(_nickname)).WaitFinishedProcess();
        _analytics.SendStepEvent(NicknameAndAvatarChange.ApplyStep);
        _applied.CancelRequest();
    }

    private void SelectAvatar(Choice choice)
    {
        _selectedAvatar = choice;
        _menu.SelectAvatar(choice.avatar);
        _menu.SetAvatarErrorActivity(false);
        input.BeginEditing();
    }

    private void RandomizeNickname()
    {
        if (_player.selectAvatarAndNicknameTutorialModel.randomNicknames is { Count: > 0 } names)
            FillIn(names[_currentNicknameIndex = (_currentNicknameIndex + 1) % names.Count]);
    }

    private void FillIn(string nickname)
    {
        input.SetNickname(nickname);
        OnNicknameSet(nickname);
    }

    private void OnNicknameChanged(string text)
    {
        if (text == "")
            return;
        input.HideValidationException();
        _nicknameValidationException = null;
    }

    private void OnNicknameSet(string text)
    {
        _nickname = text.Trim();
        if (_rules.FindError(_nickname) is not { } error)
            return;
        _nicknameValidationException = ValidationException.Of(error);
        if (_nicknameValidationException is not EmptyNameException)
            input.ShowValidationException(_nicknameValidationException);
        input.SetNickname(_nickname = "");
    }

    /// <param name="key">None for the picture of the linked profile.</param>
    private sealed record Choice(IAvatarProvider avatar, string? key);
}
