/*
 * Builds the list of loaders that should be ready for the next map. Collect first enters the map's
 * monsters; getSkillResources then reads them back from the list and adds the effects of their
 * skills, then what the skills of the player and the pets need; the player's looks come last. The
 * growing list is the state that the steps share. Effects and sounds of skills go in through
 * AddOnce, which passes over a url that is listed already or whose file is neither on disk nor
 * known to the download manager.
 */
using System.Globalization;
using com.game.module.Guide;

namespace com.world.bases;

/// <summary>Lists what a map will need besides its scene: its monsters, the skills of everybody there, and a few effects of the interface.</summary>
public static class MapResourceCollection
{
    private const int SkillsInGroups = 2, Copies = 8;

    /// <summary>All that stays or comes for the next map, the player's own looks among it.</summary>
    public static List<AssetBundleLoader> Collect(uint mapId, uint phase)
    {
        var results = new List<AssetBundleLoader>();
        if (MapParser.GetMapDataVo(mapId, phase) is { } data) getMapMonsters(results, data);
        // Must follow the monsters: it finds them by the SysMonsterVo in the data of loaders
        // already listed, so an earlier call would add no monster skills.
        getSkillResources(results);
        if (AppMap.Instance.me is { } me) results.AddRange(me.GetResourceUrls());
        return results;
    }

    public static void getMapMonsters(List<AssetBundleLoader> results, MapDataVo target)
    {
        var (models, births) = (new HashSet<int>(), new HashSet<int>());
        foreach (var element in target.elements)
        {
            // The set is asked last, so only a monster with a design row claims its res. Of two
            // kinds that share res 7, the first adds a model and a mapping, and the second is
            // passed over whole, birth effect included.
            if (element.itemType != ItemTypeConstant.MONSTER || BaseDataMgr.instance.getSysMonsterVo((uint)element.id) is not { } kind || !models.Add(kind.res)) continue;
            var model = New<SceneObject>(UrlUtils.monsterModeUrl($"{kind.res}", kind.model_url));
            model.data = kind;
            results.Add(model);
            results.Add(New<EngineObject>(UrlUtils.monsterMappingUrl($"{kind.res}", kind.print, kind.model_url)));
            if (kind.born_effect > 0 && births.Add(kind.born_effect)) results.Add(InCopies(New<EngineObject>(UrlUtils.GetMainEffectUrl($"{kind.born_effect}"))));
        }
    }

    /// <param name="target">Makes no difference; scripts still say it.</param>
    public static void getSkillResources(List<AssetBundleLoader> results, SysMapVo? target = null)
    {
        // Copied to an array first, because the loop adds to the same list, and a List must not
        // change while it is enumerated.
        foreach (var kind in results.Select(static loader => loader.data).OfType<SysMonsterVo>().ToArray())
        foreach (var skill in SkillsOf(kind)) getSkillResourcesById(skill, results, false);

        var me = MeVo.instance;
        // Without a player id the list ends with the monsters' skills; the interface effects below
        // are left out too.
        if (me.Id == 0) return;
        List<uint> skills = me.skills.Count > 0 ? SkillConst.AddNomalSkillList(me)
            : [.. StringUtils.GetStringToInt($"[{BaseDataMgr.instance.GetSysRoleBaseInfo(me.job)?.SkillList}]").Select(static id => (uint)id)];
        // Comes before the pets' skills are appended, so this adds sounds for the player's own
        // skills alone.
        foreach (var skill in skills) getSkillSoundById(skill, results);
        // Except drops ids that are listed already and repeats within one pet: with skills 1 and
        // 2, a pet with 2 and 3 and the talent 3 adds just 3.
        foreach (var pet in me.lingBaoList) skills.AddRange(pet.normalSkillList.Select(static skill => skill.id).Append(pet.talentSkill).Except(skills));
        foreach (var skill in skills) getSkillResourcesById(skill, results, true);

        AddOnce(results, UrlUtils.GetUIEffectUrl("30037"));
        if (GuideModel.IsFirstGuideMap(me.mapId))
        {
            AddOnce(results, UrlUtils.GetUIEffectUrl("30059"));
            if (GuideView.Instance is { gameObject: null } guide) AddOnce(results, guide.url);
        }
        AddOnce(results, UrlUtils.GetUIEffectUrl("30021"));
        AddOnce(results, UrlUtils.GetUIEffectUrl("30063"));
    }

    /// <summary>The effects of one skill. For the player and its pets also those of the buffs that it gives, and the hits in several copies.</summary>
    public static void getSkillResourcesById(uint skillId, List<AssetBundleLoader> results, bool needBuff)
    {
        // Both rows are needed, as the skill names its action by skill_group; if either is
        // missing, nothing is added.
        if (BaseDataMgr.instance.GetSysSkillBaseVo(skillId) is not { } skill
            || BaseDataMgr.instance.GetSysSkillActionVo(skill.skill_group) is not { } action) return;
        if (action.use_eff is [not 0 and var use, ..]) Add(use);
        if (action.environ_eff > 0) Add(action.environ_eff);
        // The length decides the folder: [5] takes effect 5 from the skill effects, [5, 9] takes
        // effect 5 from the main effects. A first entry below 1 adds nothing.
        if (action.warn_eff is [>= 1 and var only]) Add(only);
        else if (action.warn_eff is [>= 1 and var warning, _, ..]) AddOnce(results, UrlUtils.GetMainEffectUrl($"{warning}"));
        if (action.IsBullet)
            foreach (var step in action.process_eff ?? [])
                if (step.Length >= 5) Add(step[0]);
        // AddOnce gives null for a hit that is listed already or missing, so only a loader added
        // here is marked for copies.
        foreach (var hit in action.tar_eff ?? [])
            if (hit != 0 && AddOnce(results, UrlUtils.GetSkillEffectUrl($"{hit}")) is { } added && needBuff) InCopies(added);
        if (!needBuff) return;
        foreach (var buff in BuffsOf(skill))
            if (buff.effect != 0) AddOnce(results, UrlUtils.GetMainEffectUrl($"{buff.effect}"));

        void Add(object effect) => AddOnce(results, UrlUtils.GetSkillEffectUrl($"{effect}"));
    }

    public static void getSkillSoundById(uint skillId, List<AssetBundleLoader> results)
    {
        if (BaseDataMgr.instance.GetSysSkillBaseVo(skillId) is not { } skill) return;
        foreach (var sound in (skill.sound_id ?? []).SelectMany(static sounds => sounds).Concat(skill.sound_hit ?? []))
            if (sound != 0) AddOnce<AudioClip>(results, SoundMgr.GetSkillSoundAssetPath($"{sound}"));
    }

    /// <summary>
    /// Compares the file name alone, so a url counts as listed whatever asset type it was entered
    /// with.
    /// </summary>
    public static bool IsUrlExistInList(string url, List<AssetBundleLoader> results) => results.Exists(loader => loader.fileName == url);

    /// <summary>Some kinds have their skills in groups, of which the first one counts.</summary>
    private static IEnumerable<uint> SkillsOf(SysMonsterVo kind) =>
        kind.ai == SkillsInGroups ? StringUtils.GetValueCost(kind.skill_ids ?? "").Select(static group => Number(group.Split(',')[0]))
        : (kind.skill_ids ?? "").Trim('[', ']').Split(',', StringSplitOptions.RemoveEmptyEntries).Select(Number);

    /// <summary>
    /// Trims spaces and brackets from both ends, so "[12" gives 12. Text that is no number gives 0
    /// instead of throwing.
    /// </summary>
    private static uint Number(string text) => uint.TryParse(text.Trim(' ', '[', ']'), CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>Pairs of id and level; buffs without a row are passed over.</summary>
    private static IEnumerable<SysBuffVo> BuffsOf(SysSkillBaseVo skill) =>
        (skill.buff_id ?? []).Chunk(2).Where(static pair => pair.Length == 2)
            .Select(static pair => BaseDataMgr.instance.GetSysBuffVo((uint)pair[0], (uint)pair[1])).OfType<SysBuffVo>();

    private static AssetBundleLoader? AddOnce(List<AssetBundleLoader> results, string url) => AddOnce<SceneObject>(results, url);

    private static AssetBundleLoader? AddOnce<T>(List<AssetBundleLoader> results, string url)
    {
        if (IsUrlExistInList(url, results)) return null;
        var loader = New<T>(url);
        if (!IsThere(loader)) return null;
        results.Add(loader);
        return loader;
    }

    /// <summary>What is missing is told when somebody wants it, not on every entry.</summary>
    private static bool IsThere(AssetBundleLoader loader) =>
        Files.Exists(loader.path + loader.fileName) || GameDownLoadingManager.Instance.GetDownLoadItem(loader.fileName) != null;

    private static AssetBundleLoader New<T>(string url) =>
        new(AssetManager.getAssetBundleLoaderPath(url), url, typeof(T), cache: true, asynLoad: false);

    /// <summary>
    /// Overwrites data, so it must not be used on a monster's model: getSkillResources would no
    /// longer find the kind there.
    /// </summary>
    private static AssetBundleLoader InCopies(AssetBundleLoader effect)
    {
        effect.data = true;
        effect.data2 = Copies;
        return effect;
    }
}
