namespace Common.DataTypes;

[Serializable]
public class CueLevelSpecification
{
    public float force;
    public float accuracy;
    public float bounce;
    public float spin;
}
