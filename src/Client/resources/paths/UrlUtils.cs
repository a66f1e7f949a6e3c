namespace com.game.manager;

/// <summary>Bundle paths of models, portraits, effects and scripts from the ids of the design tables; "" for an id that means none.</summary>
public static class UrlUtils
{
    /// <summary>Families of models, as the design tables number them; any other number is a player's.</summary>
    private const byte Npc = 0, Monster = 1;

    public static bool isIdValid(string? id) => id is not (null or "" or "0");

    public static string monsterModeUrl(string? model, byte model_url) =>
        isIdValid(model) ? $"{Folder(model_url == Monster)}{model}/Model/{model}.assetbundle" : "";

    public static string monsterMappingUrl(string? model, int print, byte model_url) =>
        print >= 1 && isIdValid(model) ? Mapping(model!, print, model_url) : "";

    public static string monsterBustUrl(string? id) => isIdValid(id) ? $"Model/Monster/{id}_bust/Model/{id}.assetbundle" : "";

    public static string npcModeUrl(string? model, byte model_url) =>
        !isIdValid(model) ? ""
        : model_url == Npc ? $"Model/Npc/{model}/Model/NPC_{model}.assetbundle"
        : monsterModeUrl(model, model_url);

    /// <summary>None, unlike "", for townspeople: they have no second coat.</summary>
    public static string? npcMappingUrl(string? model, int print, byte model_url) =>
        !isIdValid(model) ? "" : model_url == Npc ? null : Mapping(model!, print, model_url);

    public static string npcBustUrl(string? id, byte model_url)
    {
        if (id == "0") id = NPCBustMgr.blackNPCId;
        return !isIdValid(id) ? "" : model_url switch
        {
            Monster => monsterBustUrl(id),
            Npc => $"Model/Npc/{id}_bust/Model/NPC_{id}.assetbundle",
            _ => roleBustUrl(id),
        };
    }

    public static string roleBustUrl(string? id) => isIdValid(id) ? $"Model/Role/{id}_bust/Model/BIP.assetbundle" : "";

    /// <summary>A fight asks for the same few again and again.</summary>
    private static readonly Dictionary<string, string> SkillEffects = [];

    public static string GetSkillEffectUrl(string? effectId) => effectId == null ? ""
        : SkillEffects.TryGetValue(effectId, out var url) ? url : SkillEffects[effectId] = Effect("Skill", effectId);

    public static string GetUIEffectUrl(string? effectId) => Effect("UI", effectId);
    public static string GetMainEffectUrl(string? effectId) => Effect("Main", effectId);
    public static string GetStorySceneEffectUrl(string? effectId) => Effect("Main", effectId);
    public static string GetStoryMovieEffectUrl(string? effectId) => Effect("Story/Movie", effectId);

    public static string GetStoryScriptUrl(string name) => $"Design/Story/{name}.assetbundle";

    public static string GetLogoUrl() => $"UI/Login/logo/{(ClientUpdate.login_logo == "" ? "pelbra_logo_a" : ClientUpdate.login_logo)}.assetbundle";

    /// <summary>The interface effect behind the sign-in.</summary>
    public static string GetLogoBg() => ClientUpdate.login_bg == "" ? "30015" : ClientUpdate.login_bg;

    // Folders of an older order of the files.
    public static string roleModeUrl(int carser, int sex) => carser < 1 || sex < 0 ? "" : OldFolder("mode/role", $"{carser}_{sex}");
    public static string weaponModeUrl(string? id) => OldFolder("mode/weapon", id);
    public static string horseModeUrl(string? id) => OldFolder("mode/horse", id);
    public static string effectSkillUrl(string? id) => OldFolder("effect/skill", id);
    public static string effectSkillUrlByIdAndType(string? id, int type) => isIdValid(id) ? $"effect/skill/{id}/model/{type}" : "";

    private static string OldFolder(string folder, string? id) => isIdValid(id) ? $"{folder}/{id}/{id}" : "";

    private static string Folder(bool isMonster) => isMonster ? "Model/Monster/" : "Model/Role/";

    private static string Mapping(string model, int print, byte model_url) =>
        $"{Folder(model_url == Monster)}{model}/FBX/Materials/{print}.assetbundle";

    private static string Effect(string folder, string? id) => isIdValid(id) ? $"Effect/{folder}/{id}.assetbundle" : "";
}
