using System.Numerics;

namespace Common.Core.Visualizers.Shadows;

/// <summary>The lamps over the table.</summary>
public class LightSourcePackConfig
{
    public LightSource[] lightSources = [];

    public class LightSource
    {
        public bool enabled = true;
        public Vector3 center;
        public ShadowsSourceConfig shadows = null!;
    }

    public class ShadowsSourceConfig
    {
        /// <summary>How far the light reaches.</summary>
        public float radius;
        public ShadowConfig[] shadowsConfigs = [];
    }
}
