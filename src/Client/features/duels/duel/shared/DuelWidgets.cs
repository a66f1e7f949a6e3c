namespace com.game.module.Duel;

/// <summary>Small things that several lobbies show.</summary>
public static class DuelWidgets
{
    public static void ShowHero(this ModelStage stage)
    {
        var me = MeVo.instance;
        stage.ShowFighter(me.job, me.WeaponId, me.WeaponStar, me.fashionId, me.FashionStar, me.WingId, me.WingStar);
    }

    public static void ShowFighter(this ModelStage stage, byte job, uint weapon, byte weaponStar, uint fashion, byte fashionStar, uint wing, byte wingStar) =>
        stage.Show(ready =>
        {
            var role = new RoleDisplay();
            role.CreateRole(job, weapon, weaponStar, fashion, fashionStar, wing, wingStar, ready, needSetAngles: false);
            return role;
        });

    /// <summary>The picture of a title at its own size; none for 0.</summary>
    public static void ShowTitle(this Sprite picture, uint titleId)
    {
        var title = BaseDataMgr.instance.Find<SysTitleVo>(titleId);
        picture.Object.SetActive(title != null);
        if (title == null) return;
        picture.SpriteName = $"{title.res_id}";
        picture.MakePixelPerfect();
    }

    /// <summary>The places for a formation of treasures. Scripts may fill them.</summary>
    public static void Empty(this TrumpContainer[] slots)
    {
        foreach (var slot in slots) slot.initContainer(0).setTrumpVO(trumpVo: null, showOther: false);
    }

    /// <summary>It also hears of the tab that is on at first.</summary>
    public static void OnChosen(this Toggle tab, Action chosen) => tab.OnChange.Add(() =>
    {
        if (tab.Value) chosen();
    });
}
