using Client.Ui.Views.Promotions;
using Common.Ui.Buttons;
using Orvex;
using static Client.Ui.MainMenu.LobbyParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Promotions;

/// <summary>The place of a banner. It turns away and comes back with the next.</summary>
public class PromotionsWidget : KelvoBehavior
{
    private const float TurnSeconds = .18f;

    private Node _buttonGo;
    private UiInputClickRegistrator _clickRegistrator;
    private PromotionWidget _banner;

    /// <summary>From 0, when nothing is seen, to 1.</summary>
    private float _turn;
    private bool _isLeaving;
    private PosterLook? _look;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public bool isUnderMouse => engine.pointer.hovered == _clickRegistrator.sceneObject;

    /// <summary>At once; without a view the place is empty.</summary>
    public virtual void Prepare(BasePromotionView? promotionView)
    {
        (_look, _isLeaving) = (promotionView == null ? null : PromotionLooks.Of(promotionView), false);
        SetContent(_look);
        SetTurn(promotionView == null ? 0 : 1);
    }

    public void Show(BasePromotionView promotionView) => (_look, _isLeaving) = (PromotionLooks.Of(promotionView), true);

    public void Hide() => (_look, _isLeaving) = (null, true);

    // not a procedure, which would stop halfway when a screen opens over the lobby
    protected override void OnUpdate()
    {
        if (_isLeaving && _turn <= 0)
        {
            _isLeaving = false;
            SetContent(_look);
        }
        if (_isLeaving || (_look != null && _turn < 1))
            SetTurn(_turn + frame.unscaledDeltaTime / (_isLeaving ? -TurnSeconds : TurnSeconds));
    }

    protected virtual void SetContent(PosterLook? look)
    {
        _buttonGo.Active(look != null);
        if (look != null)
            _banner.Fill(look);
    }

    protected override Node Build() => Stack(Clickable(New(out _banner)).As(out _clickRegistrator).As(out _buttonGo)).Size(PosterWidth, PosterHeight);

    private void SetTurn(float turn)
    {
        _turn = Math.Clamp(turn, 0, 1);
        _buttonGo.Scale(.9f + .1f * Ease.Out(_turn)).Alpha(_turn);
    }
}

/// <summary>The events' banner. Until there is one, a locked placeholder holds its place.</summary>
public sealed class EventsPromotionsLobbyWidget : PromotionsWidget
{
    private PromotionWidget _placeholder;
    private UiInputClickRegistrator _placeholderClickRegistrator;

    public IClickRegistrator placeholderPromotionClickRegistrator => _placeholderClickRegistrator;

    public override void Prepare(BasePromotionView? promotionView)
    {
        base.Prepare(promotionView);
        _placeholder.Fill(PromotionLooks.placeholder);
        _placeholder.sceneObject.SetActive(promotionView == null);
    }

    protected override void SetContent(PosterLook? look)
    {
        base.SetContent(look);
        _placeholder.sceneObject.SetActive(false);
    }

    protected override Node Build() => base.Build().Add(Clickable(New(out _placeholder)).As(out _placeholderClickRegistrator));
}
