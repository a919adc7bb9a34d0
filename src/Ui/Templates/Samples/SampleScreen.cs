using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Ui.Templates.Samples;

/// <summary>A screen as all are built, for the gallery.</summary>
[Original("Samples/Screen")]
public sealed partial class SampleScreen : BaseMenu, IMenu
{
    private UiInputClickRegistrator _backClick;
    private UiInputClickRegistrator _moreCoinsClick;
    private UiInputClickRegistrator _moreGemsClick;
    private Text _coinsText;
    private Text _gemsText;
    private Text _newCuesText;
    private SampleTabs _tabs;
    private SampleTab _currencyTab;
    private SampleTab _cuesTab;
    private SampleTab _chestsTab;

    public bool isClosed => _backClick.isClicked;
    public bool isCuesTab => _tabs.selectedToggleController == _cuesTab;
    public bool isChestsTab => _tabs.selectedToggleController == _chestsTab;
    public bool isMoreAskedFor => _moreCoinsClick.isClicked || _moreGemsClick.isClicked;

    public void Prepare()
    {
        _coinsText.text = "12 450";
        _gemsText.text = "348";
        _newCuesText.text = "2";
        _tabs.Prepare(_currencyTab);
    }

    public override void ShowExample()
    {
        Prepare();
        base.ShowExample();
    }
}
