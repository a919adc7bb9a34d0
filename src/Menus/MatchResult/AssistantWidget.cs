/*
 * Shows an assistant's ability and the points it won on the result of a match, and offers the
 * winner a bonus for an ad. Prepare must come first: it writes icon and name, stops a running swap
 * and shows the plain kind label. ShowAbility and ShowPoints then replace that label with their
 * side, and once both have been called a procedure swaps the two until the next Prepare.
 */
using System.Collections;
using Art.Theme;
using Client.Ui.Views.Equipment;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.MathHelpers;
using QuarnMobile.Ui.AnimationController;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchResult;

/// <summary>Tells what an assistant did in the match, or the points it won, or the two by turns.</summary>
public sealed class AssistantWidget : KelvoBehavior
{
    private const float WaitBeforeSwapTime = 2;

    private Image _assistantIcon;
    private Text _nameText;
    private SceneObject _kind;
    private Text _abilityText;
    private Text _pointsText;
    private Node _sides;
    private PingPongAnimationController _swapAnimationController;
    private bool _needShowPoints;
    private bool _needShowAbility;
    private Procedure? _swapping;

    public void Prepare(AssistantView view)
    {
        var state = view.baseState;
        (_assistantIcon.sprite, _nameText.text, _abilityText.text) = (state.assistantIcon, state.assistantShortName, state.abilityText);
        _needShowPoints = _needShowAbility = false;
        // A swap left from the last result has to end here, or it would go on moving the sides and
        // make the next ShowSide throw.
        _swapping?.Stop();
        _swapping = null;
        _sides.alpha = 0;
        _kind.SetActive(true);
    }

    public void ShowAbility()
    {
        // Set before ShowSide, which looks at both flags to decide whether to start the swap.
        _needShowAbility = true;
        ShowSide(0);
    }

    public void ShowPoints(int pointsByWin)
    {
        _pointsText.text = $"+{pointsByWin}";
        _needShowPoints = true;
        ShowSide(1);
    }

    protected override Node Build()
    {
        var ability = Text("", Small).With<Text>(text => text.wraps = true).As(out _abilityText);
        var points = Amount("heart", out _pointsText, SmallNumber).Align(Anchor.Left);
        _sides = Stack(ability, points).Stretch().As(out _swapAnimationController);
        // Time 0 is the ability alone and time 1 the points alone. The ability fades out in the
        // first .2 seconds and the points fade in during the rest, so halfway both are gone and
        // they never overlap.
        _swapAnimationController.Clip(.4f).Track(value => ability.alpha = value, 1, 0, 0, .2f).Track(value => points.alpha = value, 0, 1, .2f);
        return Row(
            Box(Box().Fill(Space.Tiny).As(out _assistantIcon)).On(new PictureField(Rarity.Premium, Corner.Price)).Size(76, 76),
            Column(Text("", Strong).As(out _nameText), Stack(Text("GoodAssistant", Small).As(out _kind), _sides).Stretch()).Stretch().Width(0).Flex()).Spacing(Space.Row);
    }

    private void ShowSide(float side)
    {
        _sides.alpha = 1;
        _kind.SetActive(false);
        _swapAnimationController.SetNormalizedTimeWithStop(side);
        // Once the swap runs, neither side may be shown again without a Prepare. ShowPoints(3) and
        // then ShowAbility starts it; a third call throws.
        if (_swapping != null)
            throw new Exception("Animation already started");
        if (_needShowAbility && _needShowPoints)
            _swapping = StartProcedure(SwapProcess());
    }

    private IEnumerator SwapProcess()
    {
        while (true)
        {
            // The argument is true at time 0, where the clip runs on to the points, and false at
            // the other end, from where it runs back to the ability.
            _swapAnimationController.Play(Floats.Approximately(_swapAnimationController.normalizedTime, 0));
            while (_swapAnimationController.isPlaying)
                yield return null;
            // The pause follows a swap, so the side shown last gives way as soon as the procedure
            // starts, and after that each side rests for this time.
            yield return new WaitSeconds(WaitBeforeSwapTime);
        }
    }
}

/// <summary>Offers the winner more chips for watching an ad.</summary>
public sealed class AdsWinnerBonusWidget : KelvoBehavior
{
    private UiInputClickRegistrator _clickRegistrator;
    private Text _softAmountText;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(long amount) => _softAmountText.text = Shortening.Perform(amount);

    protected override Node Build()
        => BigButton(Other, "", Icon("video", 56), Text("ResultAdBonus", ButtonNumber), Amount("coin", out _softAmountText, ButtonNumber)).As(out _clickRegistrator);
}
