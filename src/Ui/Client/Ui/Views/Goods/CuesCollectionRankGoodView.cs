using Orvex;

namespace Client.Ui.Views.Goods;

public class CuesCollectionRankGoodView : BaseGoodView
{
    public Sprite avatarFrameIcon;
    public string avatarFrameNameLocalizedText;
    public Bonuses bonuses;

    public class Bonuses
    {
        public Parameter power;
        public Parameter accuracy;
        public Parameter bounce;
        public Parameter spin;

        public class Parameter
        {
            public float value;

            /// <summary>Whether the new rank gives more of it than the last one.</summary>
            public bool highlighted;
        }
    }
}
