using System.Collections;
using Client.Scenarios.Pve.Events;
using Client.Ui.Pve;
using Client.Ui.Pve.Events;
using Client.ViewModels.Badge;
using Common.CancellationToken;
using Common.FlyingEffects;
using Orvex;
using Race = Client.Ui.Views.Pve.Events.Pitfall;

namespace Client.Scenarios.Pve;

/// <summary>Brings one part of the home up to date. A cancelled token takes it to the end at once.</summary>
internal abstract class UpdateScenario(LobbyMainFlowScenariosContext lobby, HomeSectionWidget home)
{
    public bool isDirty { get; private set; }

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected HomeSectionWidget home { get; } = home;

    public virtual void Subscribe()
    {
    }

    public virtual void Unsubscribe()
    {
    }

    public IEnumerator CheckDirty(ICancellationToken token)
    {
        isDirty = false;
        return Update(token);
    }

    protected void SetDirty() => isDirty = true;

    protected abstract IEnumerator Update(ICancellationToken token);

    protected IEnumerator Fly(FlyingEffectType type, long amount, Transform target, ICancellationToken token)
    {
        if (token.IsCancellationRequested())
            yield break;
        var hasArrived = false;
        lobby.Fly(type, amount, home.rewardEffectsStartPosition, target, onFinished: () => hasArrived = true, token);
        lobby.PlaySound(sounds => sounds.tokensIntoButtonSoundName);
        while (!hasArrived && !token.IsCancellationRequested())
            yield return null;
    }
}

internal sealed class HardCurrencyUpdateScenario(LobbyMainFlowScenariosContext lobby, HomeSectionWidget home) : UpdateScenario(lobby, home)
{
    private long _gain;

    public void OnHardCurrencyChanged(long gain)
    {
        _gain = gain;
        if (gain > 0)
            SetDirty();
    }

    protected override IEnumerator Update(ICancellationToken token) =>
        Fly(FlyingEffectType.Hard, _gain, lobby.lobbyTopMenuSlotAnchors.hardCurrencySlotAnchorTransform, token);
}

/// <param name="pointsFly">Likes fly into their poster before its bar moves.</param>
internal sealed class RewardLinePreviewUpdateScenario(
    LobbyMainFlowScenariosContext lobby, HomeSectionWidget home, RewardLine line, RewardLinePreviewContainerWidget container, bool pointsFly)
    : UpdateScenario(lobby, home)
{
    private int _lastGain;

    public override void Subscribe()
    {
        line.events.onProgressChanged += OnProgressChanged;
        line.viewModel.onChanged += SetDirty;
        line.badges.onCountChanged += SetDirty;
    }

    public override void Unsubscribe()
    {
        line.events.onProgressChanged -= OnProgressChanged;
        line.viewModel.onChanged -= SetDirty;
        line.badges.onCountChanged -= SetDirty;
    }

    protected override IEnumerator Update(ICancellationToken token)
    {
        if (container.eventPreviewWidget is { } preview && line.viewModel.CreateView() is { progressView.points: var points } view)
        {
            if (points > preview.shownPoints)
            {
                if (pointsFly)
                    yield return Fly(FlyingEffectType.PveEventLikes, _lastGain, preview.flyingEffectFinishAnchor, token);
                yield return preview.AddProgress(points, token);
                line.controller.SetLastWatchedTokensPreview(points);
            }
            yield return preview.PlayStateChangingAnimation(view, token);
        }
        container.Fill(line.CreatePreviewContext());
    }

    private void OnProgressChanged(int pointsDelta, int[] newUnlockedRewardsIndexes) => _lastGain = pointsDelta;
}

internal sealed class PitfallPreviewUpdateScenario(LobbyMainFlowScenariosContext lobby, HomeSectionWidget home) : UpdateScenario(lobby, home)
{
    private ViewModels.Pve.Events.PitfallViewModel viewModel => lobby.scenariosContext.pvePitfallViewModel;
    private IBadgesCounter badges => lobby.scenariosContext.pveBadgesCounterViewModel.eventPitfallBadgesCounter;

    public override void Subscribe()
    {
        viewModel.onChanged += OnChanged;
        badges.onCountChanged += SetDirty;
    }

    public override void Unsubscribe()
    {
        viewModel.onChanged -= OnChanged;
        badges.onCountChanged -= SetDirty;
    }

    protected override IEnumerator Update(ICancellationToken token)
    {
        if (viewModel.CreateView() is Race.BaseRunningState running)
            yield return home.pitfallPreview.PlayStateChangingAnimation(running, token);
        Fill();
    }

    /// <summary>A race may begin behind another screen; the poster has nothing to play then, and is right as soon as it is seen.</summary>
    private void OnChanged()
    {
        SetDirty();
        if (viewModel.CreateView() is Race.ProgressState { progressView.points: 0 })
            Fill();
    }

    private void Fill() => home.pitfallPreview.Fill(viewModel.CreateView(), badges.GetCount());
}
