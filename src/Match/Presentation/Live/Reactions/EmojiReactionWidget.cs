using Common.Core.Hud;
using Common.Ui.Buttons;
using Orvex;

namespace Common.Core.Pool8.UI;

public class EmojiReactionWidget : KelvoBehavior
{
    private Image _image;
    private UiInputClickRegistrator _clickRegistrator;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(Context context) => _image.sprite = context.sprite;

    protected override Node Build() => HudParts.EmojiButton(out _image).As(out _clickRegistrator);

    public class Context
    {
        public Sprite sprite = null!;
    }
}
