namespace com.game.module.Battle;

// Who has dealt what. The fights fill these records, and their result panels read them.
public sealed partial class DamageInfoView
{
    [OfPlayer] private static CacheDamageVo[]? records;

    /// <summary>The player first, then the pets; opponents and mates take the later ones.</summary>
    public static CacheDamageVo[] DamageVos => records ??= [new(), new(), new(), new(), new(), new()];

    /// <summary>Switched off, it lets the records outlast one clearing.</summary>
    [OfPlayer(true)] public static bool NeedClear { get; set; } = true;

    [At(EnterWild.DamageNumbers)]
    public static void ClearCacheDamage()
    {
        if (!NeedClear)
        {
            NeedClear = true;
            return;
        }
        foreach (var record in DamageVos)
        {
            record.IsBeUse = false;
            record.DamageNormal = 0;
            record.DamageFire = 0;
            record.DamageThunder = 0;
            record.DamageIce = 0;
        }
        Existing?.CloseView();
    }

    /// <summary>Pets for which no record is left go uncounted.</summary>
    internal static void ListHero()
    {
        BaseRoleVo[] side = [MeVo.instance, .. MeVo.instance.lingBaoList];
        foreach (var (actor, record) in side.Zip(DamageVos))
        {
            actor.CacheDamageVo = record;
            record.Name = actor.Name ?? "";
        }
    }
}
