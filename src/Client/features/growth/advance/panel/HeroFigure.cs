namespace com.game.module.Advance;

/// <summary>The player's own figure, for showing off a weapon or wings.</summary>
public static class HeroFigure
{
    public static void ShowHero(this ModelStage stage, uint weapon, uint wing, int hands = RoleDisplay.Armed)
    {
        var me = MeVo.instance;
        stage.Show(ready =>
        {
            var role = new RoleDisplay();
            role.CreateRole(me.job, weapon, me.WeaponStar, me.fashionId, me.FashionStar, wing, me.WingStar, ready, hands, needSetAngles: false);
            return role;
        }, new(Angle: me.job switch { 3 => 150, 2 => 175, _ => 180 }));
    }
}
