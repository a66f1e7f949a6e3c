using com.world.bases.consts;

namespace com.world.bases;

// Statues, traps, map points and what lies on the ground.
public static partial class DisplayCreater
{
    private const string Nothing = "Model/Teleport/Empty.assetbundle", Coin = "900002";
    private const float BeastX = 20.845507f, BeastY = 18.356491f;

    /// <summary>Every thing that has dropped in this run has a number of its own.</summary>
    public static ulong DropID { get; private set; } = 1000;

    public static MonumentDisplay CreateMonumentDisplay(PMonument monument, float x, float y, uint title)
    {
        ref var place = ref PlaceOf(title);
        place?.Dispose();
        place = null;
        var vo = MonumentDisplay.GetPlayerVoByMonumentVO(monument, title);
        vo.X = x;
        vo.Y = y;
        vo.Hp = vo.CurHp = 100;
        DressRole(vo);
        return Enter(new MonumentDisplay { title = title }, vo);
    }

    private static ref MonumentDisplay? PlaceOf(uint title)
    {
        var map = AppMap.Instance;
        if (title == MonumentDisplay.Champion) return ref map._MonumentDisplay;
        if (title == MonumentDisplay.Salt) return ref map._SaltMonumentDisplay;
        return ref map._SugarMonumentDisplay;
    }

    /// <summary>Shows the guild's beast as it is now; nothing when that is already seen.</summary>
    public static GuildTemperanceDisplay? CreateGuildTemperanceDisplay(uint level)
    {
        var map = AppMap.Instance;
        if (map.GuildTemperance?.GetVo()?.Level == (int)level) return null;
        map.GuildTemperance?.Dispose();
        map.GuildTemperance = null;
        var vo = GuildTemperanceDisplay.GetPlayerVo(level);
        vo.X = BeastX;
        vo.Y = BeastY;
        vo.Hp = vo.CurHp = 100;
        return Enter(new GuildTemperanceDisplay(), vo);
    }

    public static TrapDisplay? CreateTrap(TrapVo? vo)
    {
        if (vo == null) return null;
        vo.Type = DisplayType.Trap;
        vo.ClothUrl = Nothing;
        if (vo.SysTrapVo is { type: 3 or (>= 6 and <= 13) } row)
        {
            vo.ClothUrl = ModelUrl("Monster", row.res);
            vo.Mapping = row.print == 0 ? null : TextureUrl("Monster", row.res, row.print);
        }
        return Enter(new TrapDisplay(), vo);
    }

    public static MapPointDisplay? CreateMapPoint(DisplayVo? vo)
    {
        vo?.Type = DisplayType.MAP_POINT;
        return vo == null ? null : Enter(new MapPointDisplay(), vo);
    }

    public static BaseDisplay? CreateDrop(DisplayVo? vo, bool autoPick)
    {
        if (vo == null) return null;
        vo.Id = DropID++;
        var model = vo.Type switch
        {
            DisplayType.SUBTYPE_HP => "100004",
            DisplayType.SUBTYPE_MP => "100006",
            DisplayType.SUBTYPE_MONEY => Coin,
            _ => "600005",
        };
        vo.ModelID = "100001";
        vo.ClothUrl = $"Model/Goods/{model}/Model/BIP.assetbundle";
        return Enter(new DropDisplay { cannotAutoPick = !autoPick }, vo);
    }

    /// <summary>Coins that jump out of something.</summary>
    public static BaseDisplay CreateMoneyDrop(int num, float x, float z, bool autoPick) => CreateDrop(new DisplayVo
    {
        Type = DisplayType.SUBTYPE_MONEY, Name = $"{DisplayType.SUBTYPE_MONEY}-{Coin}-{num}", X = x, Y = z,
        ModelLoadCallBack = display =>
        {
            if (display.GoBase.Exists) display.GoBase.Transform.LocalScale = new(2);
            MapControl.CreateDropCallBack(display, new(x - 0.3f, 0, z + 0.3f), new(x, 0, z));
        },
    }, autoPick)!;
}
