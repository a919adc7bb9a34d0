namespace Common.Matchmaking.Configs.AiConfig;

public class AiConfig
{
    public AiHumanizerConfig aiHumanizerConfig = null!;
    public float ballPlacingConeAngle;
    public float ballPlacingDistanceRangeMin;
    public float ballPlacingDistanceRangeMax;
    public BallPlacingAreaConfig ballPlacingAreaConfig = null!;
    public bool useHardHits;
    public float ballWallPocketComplexity;
    public float toContactComplexity;
    public float closeToPocketComplexity;
    public int randomHitTryLimit;
    public float randomHitForceMult;
    public float randomHitObstacleRadiusMult;
    public Difficulty[] difficulties = [];

    public class Difficulty
    {
        public float botDifficulty;
        public AiDifficultyConfig difficultyConfig = null!;
    }
}
