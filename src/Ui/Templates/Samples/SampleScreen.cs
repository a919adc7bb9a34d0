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
    private SceneObject[] _chosenTabs;
    private SceneObject[] _otherTabs;

    public bool isClosed => _backClick.isClicked;
    public bool isMoreAskedFor => _moreCoinsClick.isClicked || _moreGemsClick.isClicked;

    public void Prepare()
    {
        _coinsText.text = "12 450";
        _gemsText.text = "348";
        _newCuesText.text = "2";
        ChooseTab(0);
    }

    public override void ShowExample()
    {
        Prepare();
        base.ShowExample();
    }

    private void ChooseTab(int chosen)
    {
        for (var i = 0; i < _chosenTabs.Length; i++)
        {
            _chosenTabs[i].SetActive(i == chosen);
            _otherTabs[i].SetActive(i != chosen);
        }
    }
}
