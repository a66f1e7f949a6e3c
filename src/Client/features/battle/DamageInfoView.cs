namespace com.game.module.Battle;

/// <summary>Lists after a fight who dealt what.</summary>
[Unbuilt]
public sealed partial class DamageInfoView : BaseView<DamageInfoView>
{
    /// <summary>The player and its two pets, the opponent and its two.</summary>
    public static CacheDamageVo[] DamageVos { get; } = [new(), new(), new(), new(), new(), new()];
}
