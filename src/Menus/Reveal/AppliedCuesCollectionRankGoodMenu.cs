using Art.Theme;
using Client.AnimationsHelpers;
using Client.StaticContainers;
using Client.Ui.Equipment;
using Client.Ui.Goods;
using Client.Ui.Views.Goods;
using Common.CancellationToken;
using Common.Core.Pool8.UI;
using Common.Helpers;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.AppliedGoods;

/// <summary>A new rank of the cue collection: the player's avatar in its frame, and what the rank adds to every cue.</summary>
[Original("Prefabs/Menus/AppliedCuesCollectionRankGoodMenu")]
public sealed class AppliedCuesCollectionRankGoodMenu : BaseMenu, IMenu<AppliedCuesCollectionRankGoodMenu.Context>
{
    private const float DisplayingDuration = 3;

    private SimpleAnimationController _animationController;
    private ParticleSystem _confetti;
    private ProfileAvatarWidget _avatarWidget;
    private Text _frameNameText;
    private SceneObject _closeHint;
    private UiInputClickRegistrator _clickRegistrator;
    private AppliedBonusParameterWidget _force;
    private AppliedBonusParameterWidget _accuracy;
    private AppliedBonusParameterWidget _bounce;
    private AppliedBonusParameterWidget _spin;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(Context context)
    {
        var (rank, avatar) = context;
        _avatarWidget.Prepare(avatar);
        _frameNameText.text = rank.avatarFrameNameLocalizedText;
        _force.Fill(rank.bonuses.power);
        _accuracy.Fill(rank.bonuses.accuracy);
        _bounce.Fill(rank.bonuses.bounce);
        _spin.Fill(rank.bonuses.spin);
        _closeHint.SetActive(false);
        _animationController.SetNormalizedTimeWithStop(0);
    }

    public IAsyncOperation StartShowAnimation()
    {
        if (_animationController.isPlaying)
            throw new Exception("Animation already playing");
        SoundsConfigContainer.Play(sounds => sounds.consumedCueEpicCardAppearSoundName);
        _confetti.Play();
        return this.StartOperation(_animationController.PlayAnimationClip(_animationController.clip, new CancellationToken()));
    }

    public void ShowCloseHint() => _closeHint.SetActive(true);

    public override void ShowExample()
    {
        var avatar = new ProfileAvatarView { avatarProvider = GoodExamples.Avatar("fox"), frame = new AvatarFrame(Palette.brass).ToSprite() };
        Prepare(new(new()
        {
            avatarFrameNameLocalizedText = "Brass frame",
            bonuses = new()
            {
                power = new() { value = 4, highlighted = true },
                accuracy = new() { value = 2 },
                bounce = new() { value = 3, highlighted = true },
                spin = new(),
            },
        }, avatar));
        base.ShowExample();
        StartShowAnimation();
        ShowCloseHint();
    }

    protected override Node Build()
    {
        var avatar = New(out _avatarWidget).At(Anchor.Center, 0, 150).Size(340, 340);
        Node[] bonuses =
            [Bonus(CueParameter.force, out _force), Bonus(CueParameter.accuracy, out _accuracy), Bonus(CueParameter.bounce, out _bounce), Bonus(CueParameter.spin, out _spin)];
        var stage = Box(
            RevealEffects.Light(2.3f, out var rays).At(Anchor.Center, 0, 150),
            Text("RevealRank", Triumph).At(Anchor.Center, 0, 436),
            avatar,
            Text("", Title).At(Anchor.Center, 0, -80).As(out _frameNameText),
            Row(bonuses).Spacing(Space.Cards).At(Anchor.Center, 0, -270),
            AppliedGoodsMenu.Hint("RevealClose").As(out _closeHint),
            Confetti(out _confetti));
        stage.Fill().With<TouchArea>().As(out _clickRegistrator).Style(Closes).As(out _animationController);
        var clip = _animationController.Clip(DisplayingDuration)
            .Track(value => avatar.Scale(value), 0, 1, 0, .45f, Ease.OutBack)
            .Track(value => rays.color = RevealEffects.LightOf(Palette.honey).WithAlpha(value), (0, 0), (.3f, .6f), (1, .4f));
        foreach (var (i, bonus) in bonuses.Index())
            clip.Track(value => bonus.Scale(value), 0, 1, .5f + i * .2f, .85f + i * .2f, Ease.OutBack);
        return Screen(stage).Tinted(AppliedGoodsMenu.room);

        static Node Bonus(CueParameter parameter, out AppliedBonusParameterWidget widget) => New(() => new AppliedBonusParameterWidget(parameter), out widget);
    }

    public sealed record Context(CuesCollectionRankGoodView cuesCollectionRankGoodView, ProfileAvatarView avatarView);
}

public sealed class AppliedBonusParameterWidget(CueParameter parameter) : KelvoBehavior
{
    private Text _parameter;

    public void Fill(CuesCollectionRankGoodView.Bonuses.Parameter bonus)
    {
        _parameter.text = NumberHelpers.FormatWithSign((int)MathF.Round(bonus.value), TextFormatting.Sign.Plus, Position.Prefix);
        _parameter.color = (bonus.highlighted ? Palette.fern : Palette.ink).ToColor();
    }

    protected override Node Build()
        => Card(Icon(parameter.icon, 88), Text("", Number).As(out _parameter), Text(parameter.titleKey, Small)).Spacing(0).Size(220, 220);
}
