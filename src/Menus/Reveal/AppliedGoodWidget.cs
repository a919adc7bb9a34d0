using System.Collections;
using Client.AnimationsHelpers;
using Client.StaticContainers;
using Client.Ui.Goods;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Goods;
using Common.CancellationToken;
using Common.Core.Common.Ui.Utilities;
using Common.GameplayProtocols.Player.Goods;
using Common.Helpers;
using Common.Sounds;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.AnimationController;
using TextFormatting;

namespace Client.Ui.AppliedGoods;

/// <summary>Reveals one granted good: its card turns over, then luck and the league add theirs, then a duplicate is paid out.</summary>
public abstract partial class AppliedGoodWidget : KelvoBehavior
{
    private const float BonusPauseSeconds = .1f;

    private readonly Dictionary<AnimationType, Clip> _showAnimations = [];
    private Clip _hideAnimation;
    private SimpleAnimationController _animationController;
    private UniversalGoodCardWidget _card;
    private CueGoodCardBackWidget _cardBack;
    private RandomCardBackWidget _randomCardBack;
    private Text _purposeText;
    private Image _rays;
    private Text _critMultiplierText;
    private TextLocalization _leaguePerkTextLocalization;
    private CompensationWidget _compensationWidget;
    private ParticleSystem _sparks;
    private ParticleSystem _confetti;
    private Occasion _occasion;
    private GoodBonus[] _bonuses = [];
    private long _afterModificationAmount;
    private bool _isCardOpened;
    private ISound? _counterSound;

    public enum AnimationType
    {
        Default,
        LootBox,
        New,
        LootBoxNew,
        Crit,
        League,
        Compensation,
        LootBoxCompensation,
        LootBoxNewCompensation,
    }

    protected GoodCardWidget face { get; private set; }

    /// <summary>What the clips drive from the old amount to the new.</summary>
    protected virtual BaseCounterAnimationWidget? counter => null;

    /// <summary>Of the text that says why something else is paid.</summary>
    protected virtual string compensationKey => "RevealCompensation";

    public void Fill(BaseAppliedGoodView good)
    {
        face = _card.Fill(good);
        _bonuses = good.Bonuses();
        _occasion = FillDetails(good);
        // what is paid out serves no purpose any more
        _purposeText.text = _occasion.compensation == null ? face.description : "";
        _rays.color = RevealEffects.LightOf(face.color);
        _cardBack.Fill(face.color);
        ShowRandomBack(_occasion.isNew);
        if (_occasion.compensation != null)
            _compensationWidget.Fill(_occasion.compensation);
        if (_bonuses is [var first, ..])
            SetCardAmount(first.before);
    }

    /// <param name="animationType">`Default` or `LootBox`; the good decides which form of it is played.</param>
    public IEnumerator Show(AnimationType animationType, ICancellationToken cancellationToken)
    {
        _isCardOpened = false;
        sceneObject.SetActive(true);
        var startSound = _occasion.hasStartSound ? SoundsConfigContainer.Play(sounds => sounds.goodOpenNewSoundName) : null;
        yield return PlayAnimation(_showAnimations[Refine(animationType)], cancellationToken);
        foreach (var bonus in _bonuses)
        {
            yield return CoroutineHelper.WaitForSeconds(BonusPauseSeconds, cancellationToken);
            Prepare(bonus);
            yield return PlayAnimation(_showAnimations[bonus.isCrit ? AnimationType.Crit : AnimationType.League], cancellationToken);
            OnCardUpdateRequested();
        }
        startSound?.Stop();
        if (_occasion.compensation != null)
            yield return PlayAnimation(_showAnimations[AnimationType.Compensation], cancellationToken);
        if (!_isCardOpened)
            PlayOpenCardSound();
    }

    public IEnumerator Hide(ICancellationToken cancellationToken)
    {
        yield return PlayAnimation(_hideAnimation, cancellationToken);
        sceneObject.SetActive(false);
    }

    /// <summary>Back to the pose before any show, face down.</summary>
    public void ResetAnimation()
    {
        ShowRandomBack(true);
        _animationController.SetAnimationClip(_showAnimations[AnimationType.Default]);
        _animationController.SetNormalizedTimeWithStop(0);
    }

    /// <summary>Fills what stands beside the card.</summary>
    protected abstract Occasion FillDetails(BaseAppliedGoodView good);

    /// <param name="amount">All that the player has of the good at this step.</param>
    protected virtual void SetCardAmount(long amount) { }

    /// <summary>Where the first count ends: bonuses are counted by themselves.</summary>
    protected long BeforeBonuses(long newAmount) => _bonuses is [var first, ..] ? first.before : newAmount;

    protected override void OnEnabled() => _light.Active(true);

    protected override void OnDisabled()
    {
        _light.Active(false);
        StopCounterSound();
    }

    private AnimationType Refine(AnimationType requested) => (requested, _occasion.isNew, _occasion.compensation != null) switch
    {
        (AnimationType.LootBox, true, true) => AnimationType.LootBoxNewCompensation,
        (AnimationType.LootBox, true, false) => AnimationType.LootBoxNew,
        (AnimationType.LootBox, false, true) => AnimationType.LootBoxCompensation,
        (AnimationType.Default, true, _) => AnimationType.New,
        _ => requested,
    };

    private IEnumerator PlayAnimation(Clip clip, ICancellationToken cancellationToken)
    {
        yield return _animationController.PlayAnimationClip(clip, cancellationToken);
        // the next clip builds on this pose, which a controller that has not started yet would leave out
        clip.Apply(clip.length);
        StopCounterSound();
    }

    private void Prepare(GoodBonus bonus)
    {
        counter?.PrepareAnimation(bonus.before, _afterModificationAmount = bonus.after);
        if (bonus.isCrit)
            _critMultiplierText.text = NumberHelpers.FormatWithSign(bonus.value, TextFormatting.Sign.Multiply, Position.Prefix);
        else
            _leaguePerkTextLocalization.Format(bonus.value);
    }

    private void ShowRandomBack(bool isRandom)
    {
        _cardBack.sceneObject.SetActive(!isRandom);
        _randomCardBack.sceneObject.SetActive(isRandom);
    }

    private void PlayOpenCardSound()
    {
        _isCardOpened = true;
        SoundsConfigContainer.Play(_occasion.cardSound);
        _sparks.Play();
        if (_occasion.isNew)
            _confetti.Play();
    }

    private void OnCardUpdateRequested() => SetCardAmount(_afterModificationAmount);

    private void PlayCritSound() => SoundsConfigContainer.Play(sounds => sounds.inARowSoundName);

    private void PlayCounterAppearSound() => SoundsConfigContainer.Play(sounds => sounds.goodOpenCounterAppearSoundName);

    private void PlayCounterSound() => _counterSound ??= SoundsConfigContainer.Play(sounds => sounds.softCurrencyCounterChangeSoundName)?.SetLooped(true);

    private void StopCounterSound()
    {
        _counterSound?.Stop();
        _counterSound = null;
    }

    /// <summary>How much is made of a good.</summary>
    protected sealed record Occasion(Func<SoundsConfig, string> cardSound, bool hasStartSound, bool isNew = false, AppliedCompensation? compensation = null)
    {
        public static readonly Occasion plain = new(sounds => sounds.consumedSoftCurrencyCardAppearSoundName, false);
        public static readonly Occasion fine = new(sounds => sounds.consumedHardCurrencyCardAppearSoundName, false);
        public static readonly Occasion special = fine with { hasStartSound = true };
    }
}
