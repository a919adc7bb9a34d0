namespace Common.DataTypes;

public class CuePredictParameters
{
    public float accuracyPredictCoefficient;
    public float bouncePredictCoefficient;
}
