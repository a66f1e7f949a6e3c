namespace com.world.bases;

/// <summary>Dresses records. This part knows where the models of worn things lie.</summary>
public static partial class DisplayCreater
{
    /// <summary>A part whose model brings its own colours.</summary>
    private const string NoTexture = "0";

    internal static string ModelUrl(string kind, object id) => $"Model/{kind}/{id}/Model/{id}.assetbundle";

    internal static string TextureUrl(string kind, object id, object print) => $"Model/{kind}/{id}/FBX/Materials/{print}.assetbundle";

    internal static string WeaponUrl(object id) => $"Model/Weapon/{id}.assetbundle";

    /// <summary>A weapon that nobody knows looks like the job's first one.</summary>
    public static string getWeaponUrl(uint weaponId, byte job)
    {
        if (Equip(weaponId) is { } equip) return WeaponUrl(equip.resource_id);
        if (GoodsConst.IsEquip(weaponId)) return WeaponUrl($"{job}0001");
        if (Row<SysWardrobeVo>(weaponId) is { } look) return WeaponUrl(look.resource_id);
        var models = Row<SysWeaponAadvance>(weaponId)?.resource_id;
        return job >= 1 && job <= models?.Length ? WeaponUrl(models[job - 1]) : WeaponUrl($"{job}0001");
    }

    public static string? getWeaponEffectUrl(uint weaponId)
    {
        if (GoodsConst.IsEquip(weaponId)) return Equip(weaponId)?.skin_effect is { Length: > 1 } effect ? Effect(effect) : null;
        return Row<SysWardrobeVo>(weaponId) is { skin_effect: not 0 } look ? Effect(look.skin_effect) : null;

        static string Effect(object id) => $"Effect/Weapon/{id}.assetbundle";
    }

    public static string getWingModelUrl(uint wingId) =>
        GoodsConst.IsEquip(wingId) ? Equip(wingId) is { } equip ? ModelUrl("wing", equip.resource_id) : ""
        : Row<SysWardrobeVo>(wingId) is { } look ? ModelUrl("wing", look.resource_id) : "";

    public static string getWingMappingUrl(uint wingId) =>
        GoodsConst.IsEquip(wingId) ? Equip(wingId) is { } equip ? TextureUrl("wing", equip.resource_id, equip.print) : ""
        : Row<SysWardrobeVo>(wingId) is { } look ? Printed("wing", look) : "";

    public static string getHolyModelUrl(uint holyId) => Row<SysHolyVo>(holyId) is { } relic ? ModelUrl("holy", relic.model) : "";

    /// <summary>The textures of relics lie among those of wings.</summary>
    public static string getHolyMappingUrl(uint holyId) =>
        Row<SysHolyVo>(holyId) is not { } relic ? "" : relic.print == 0 ? NoTexture : TextureUrl("wing", relic.model, relic.print);

    /// <summary>A mask is a piece of the wardrobe or the mark of a rebirth.</summary>
    public static string getMaskModelUrl(uint maskId) =>
        Row<SysWardrobeVo>(maskId) is { } look ? ModelUrl("Monster", look.resource_id)
        : RebirthMask(maskId) is { } mask ? ModelUrl("Monster", mask.model) : "";

    public static string getMaskMappingUrl(uint maskId) =>
        Row<SysWardrobeVo>(maskId) is { } look ? Printed("Monster", look)
        : RebirthMask(maskId) is { } mask ? TextureUrl("Monster", mask.model, $"{mask.model}00") : "";

    /// <summary>No fashion has one yet.</summary>
    public static string getFashionStrenEffectId(uint fashionId, byte star) => "";

    /// <summary>No wing awakens yet.</summary>
    public static bool getWingAwakenEffectId(uint wingId, byte star) => false;

    private static string Printed(string kind, SysWardrobeVo look) =>
        look.print == 0 ? NoTexture : TextureUrl(kind, look.resource_id, look.print);

    private static SysRoleRebirthVo? RebirthMask(uint level) =>
        level == 0 ? null : BaseDataMgr.instance.GetDataListByType<SysRoleRebirthVo>().Find(row => row.id == level);

    private static SysEquipVo? Equip(uint id) => GoodsConst.IsEquip(id) ? BaseDataMgr.instance.getEquipVo(id) : null;

    private static T? Row<T>(uint id) where T : class => BaseDataMgr.instance.Find<T>(id);
}
