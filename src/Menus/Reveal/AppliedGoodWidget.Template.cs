using Art.Theme;
using Client.Ui.Goods.Cards;
using Common.Core.Common.Ui.Utilities;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.AppliedGoods;

partial class AppliedGoodWidget
{
    private const float HeroScale = 1.45f;
    private const float SideWidth = 440;
    private const float SideGap = 260;
    private const float CountSeconds = .55f;

    private Node _mover;
    private Node _flipper;
    private Node _front;
    private Node _back;
    private Node _purpose;
    private Node _details;
    private Node _light;
    private Node _critMark;
    private Node _leagueMark;
    private Node _compensation;

    /// <summary>The size of a card that lies in a row of others and only turns over; nothing for one that has the stage to itself.</summary>
    public float? scaleInRow { get; init; }

    /// <summary>Turning rays behind the card. They may lie further back, behind what else is there.</summary>
    public Node light => _light;

    protected abstract Node BuildDetails();

    protected sealed override Node Build()
    {
        var scale = scaleInRow ?? HeroScale;
        _front = New(() => new UniversalGoodCardWidget(scale), out _card).At(Anchor.Center);
        _back = Box(New(out _cardBack).Fill(), New(out _randomCardBack).Fill()).Fill();
        _flipper = Box(_back, _front).Fill();
        _critMark = Stack(Icon("burst", 130 * scale), Text("", Display with { size = 44 * scale }).As(out _critMultiplierText))
            .At(Anchor.TopRight, -Space.Tiny * scale, -Space.Row * scale).Pivot(.5f, .5f).Turn(-10);
        _leagueMark = Tag(Palette.petrol, Icon("shield", 44), Pattern("RevealLeagueBonus", RowNumber, out _leaguePerkTextLocalization))
            .At(Anchor.TopLeft, -Space.Wide, -Space.Wide).Height(60).Turn(6);
        _mover = Box(_flipper, _leagueMark, _critMark).At(Anchor.Center).Size(GoodCardWidget.Width * scale, GoodCardWidget.Height * scale);
        _light = RevealEffects.Light(scaleInRow == null ? 2.3f : .7f, out _rays);
        _purpose = Text("", Heading).Style(Centered).At(Anchor.Center, 0, GoodCardWidget.Height * scale / 2 + 104).As(out _purposeText);
        _compensation = New(() => new CompensationWidget(compensationKey), out _compensationWidget);
        _details = Column(BuildDetails(), _compensation).Stretch().Spacing(scaleInRow == null ? Space.Cards : Space.Small);
        var sides = scaleInRow == null
            ? Group(_purpose, _details.At(Anchor.Center, SideGap + SideWidth / 2).Width(SideWidth))
            : _details.At(Anchor.Center, 0, -GoodCardWidget.Height * scale / 2 - Space.Row).Pivot(.5f, 1).Width(GoodCardWidget.Width * scale);
        var root = Box(
                Box(_light, RevealEffects.Sparks(scale, out _sparks), sides, _mover).At(Anchor.Center, 0, scaleInRow == null ? AppliedGoodsMenu.StageHeight : 0),
                Confetti(out _confetti))
            .Fill().As(out _animationController);
        AddClips();
        return root;
    }

    private void AddClips()
    {
        AddReveal(AnimationType.Default, false, false);
        AddReveal(AnimationType.New, false, true);
        AddReveal(AnimationType.LootBox, true, false);
        AddReveal(AnimationType.LootBoxCompensation, true, false);
        AddReveal(AnimationType.LootBoxNew, true, true);
        AddReveal(AnimationType.LootBoxNewCompensation, true, true);
        AddBonus(AnimationType.Crit, _critMark).At(.2f, _sparks.Play);
        AddBonus(AnimationType.League, _leagueMark);
        Count(Add(AnimationType.Compensation, .4f + CountSeconds), _compensationWidget.counter, .4f)
            .Switch(isShown => _compensation.Active(isShown), 0)
            .Track(value => _compensation.alpha = value, 0, 1, 0, .2f)
            .Track(value => _compensation.Scale(value), .7f, 1, 0, .32f, Ease.OutBack)
            .At(.02f, PlayCounterAppearSound);
        _hideAnimation = _animationController.Clip(.18f, "Hide")
            .Track(value => _mover.alpha = _purpose.alpha = _details.alpha = value, 1, 0, ease: Ease.In)
            .Track(SetLight, 1, 0)
            .Track(value => _mover.rect.anchoredPosition = new(0, value), 0, 70, ease: Ease.In);
    }

    /// <summary>Sets the whole pose, as it follows whatever the good before it left.</summary>
    private void AddReveal(AnimationType type, bool isFromBox, bool isNew)
    {
        var arrived = scaleInRow != null ? 0 : isFromBox ? .4f : .3f;
        var turning = arrived + (isNew ? .8f : .04f);
        var open = turning + .15f;
        var told = open + .45f;
        var shake = isNew ? 1 : 0;
        var clip = Add(type, counter == null ? told : told + CountSeconds)
            .Switch(isShown => _critMark.Active(isShown), float.PositiveInfinity)
            .Switch(isShown => _leagueMark.Active(isShown), float.PositiveInfinity)
            .Switch(isShown => _compensation.Active(isShown), float.PositiveInfinity)
            .Track(value => _mover.alpha = value, 0, 1, 0, arrived / 4)
            .Track(value => _mover.rect.anchoredPosition = new(0, value), isFromBox ? -400 : -60, 0, 0, arrived, Ease.OutBack)
            .Track(value => _mover.Scale(value), isFromBox ? .15f : .5f, 1, 0, arrived, Ease.Out)
            .Track(value => _mover.Turn(shake * value * 5 * MathF.Sin(value * value * MathF.PI * 8)), 0, 1, arrived, turning, Ease.Linear)
            .Track(value => _flipper.rect.localScale = new(MathF.Abs(value) * (1.12f - .12f * value * value), 1.12f - .12f * value * value, 1),
                (turning, -1), (open, 0), (open + .27f, 1))
            .Switch(isOpen =>
            {
                _front.Active(isOpen);
                _back.Active(!isOpen);
            }, open)
            .Track(SetLight, (arrived, 0), (open - .01f, .4f * shake), (open + .12f, 1.5f), (told, 1))
            .Track(value => _purpose.alpha = _details.alpha = value, 0, 1, open + .12f, told)
            .At(open, PlayOpenCardSound);
        if (counter != null)
            Count(clip, counter, told).At(open + .2f, PlayCounterAppearSound);
    }

    /// <summary>The mark is stamped on the card, which gives way and shows more.</summary>
    private Clip AddBonus(AnimationType type, Node mark) => Count(Add(type, .35f + CountSeconds), counter, .35f)
        .Switch(isShown => mark.Active(isShown), 0)
        .Track(value => mark.alpha = value, 0, 1, 0, .12f)
        .Track(value => mark.Scale(value), (0, 2.6f), (.2f, .88f), (.34f, 1))
        .Track(value => _mover.Scale(value), (.17f, 1), (.23f, .94f), (.36f, 1.04f), (.5f, 1))
        .At(.2f, PlayCritSound)
        .At(.2f, OnCardUpdateRequested);

    private Clip Count(Clip clip, BaseCounterAnimationWidget? counting, float begin) => clip
        .Track(value => counting?.SetProgress(value), 0, 1, begin, ease: Ease.Out)
        .At(begin, PlayCounterSound)
        .At(clip.length - .1f, StopCounterSound);

    private Clip Add(AnimationType type, float length) => _showAnimations[type] = _animationController.Clip(length, $"{type}");

    private void SetLight(float strength) => _rays.color = _rays.color.WithAlpha(strength * .5f);
}
