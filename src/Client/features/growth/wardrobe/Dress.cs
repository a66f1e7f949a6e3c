namespace com.game.module.Wardrobe;

/// <summary>What the figure in the fitting room wears.</summary>
public sealed record Dress((uint Id, byte Star) Weapon, (uint Id, byte Star) Fashion, (uint Id, byte Star) Wing)
{
    public static Dress Mine => new((Me.WeaponId, Me.WeaponStar), (Me.fashionId, Me.FashionStar), (Me.WingId, Me.WingStar));

    /// <summary>A look that is on already keeps its stars.</summary>
    public Dress Trying(SysWardrobeVo look) => look.Kind switch
    {
        ClosetDataType.god when look.id != Weapon.Id => this with { Weapon = (look.id, 0) },
        ClosetDataType.fashion when look.id != Fashion.Id => this with { Fashion = (look.id, 0) },
        ClosetDataType.wing when look.id != Wing.Id => this with { Wing = (look.id, 0) },
        _ => this,
    };

    public void ShowOn(ModelStage stage, uint mask = 0, StagePose? pose = null) =>
        stage.ShowRole(Me.job, Weapon.Id, Fashion.Id, Wing.Id, Weapon.Star, mask, pose, fashionStar: Fashion.Star, wingStar: Wing.Star);
}
