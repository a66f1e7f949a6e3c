namespace com.game.module.Flowers;

/// <summary>Flowers and the charm that they bring.</summary>
[Unbuilt]
public sealed partial class FlowerMode : BaseMode<FlowerMode>
{
    public uint MyCharm => MeVo.instance.charm;
}
