using com.game.manager;

namespace com.game.vo;

/// <summary>Levels count on across rebirths: every 150 of them make one.</summary>
public partial class RoleRebornMode
{
    public const byte REBORN_LV = 150;

    public static byte GetReborn(int lv) => (byte)((lv - 1) / REBORN_LV);

    public static int GetLv(int lv) => lv - GetReborn(lv) * REBORN_LV;

    public static string GetRebornAndLv(int lv) => GetRebornAndLv(GetReborn(lv), GetLv(lv));

    public static string GetRebornAndLv(byte reborn, int lv) =>
        reborn == 0 ? $"{lv}" : $"{reborn}{LanguageManager.GetWord("RoleRebornMode_100")}{lv}";
}
