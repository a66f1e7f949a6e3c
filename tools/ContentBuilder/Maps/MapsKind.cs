/*
 * Plans what is built from the map files. A map with a number gives a scene, a list of effects and
 * a part of the shared data set; one that is only a picture gives that picture. Plan names the
 * products and their keys, while painting and packing wait in the functions that it hands over.
 * These find the map again by its file in _maps, which Plan fills on its way.
 */
using System.Collections.Concurrent;
using Lanternvale.ContentBuilder.Maps.Painting;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>Every drawn map becomes a painted scene with a list of its effects; all of them together make the map data set.</summary>
public sealed class MapsKind : IContentKind
{
    private const int PanelPixels = 28;
    private const string DataSet = "Design/MapData.assetbundle";

    private readonly ConcurrentDictionary<string, Map> _maps = new(StringComparer.Ordinal);

    public IEnumerable<Product> Plan(Sources sources)
    {
        var texts = sources.Files("maps", "*.map").Select(file => MapText.Read(sources.ReadText(file), file)).ToList();
        foreach (var text in texts)
        {
            var key = sources.Hash([text.File]);
            if (text.Picture is { } picture)
            {
                yield return Kept(picture, () => new BundleWriter(picture + ".assetbundle").Add(MapPicture.Paint(text, PanelPixels)).ToArray());
                continue;
            }
            _maps[text.File] = new(text);
            var scene = $"Scene/{text.Number}";
            yield return Kept(scene, () => PackScene(text.File, scene + ".assetbundle"));
            yield return new(scene + "_mes.assetbundle", key, () => PackText(scene + "_mes.assetbundle", Scene(text.File).EffectList()));

            Product Kept(string address, Func<byte[]> make) => new(address + ".assetbundle", key, () => KeptPictures.Get(address, key, make));
        }
        var files = texts.Where(text => text.Picture == null).Select(text => text.File).ToList();
        if (files.Count == 0) yield break;
        // The key covers all the numbered maps, since a transfer on one takes its place of arrival
        // from another. The data set comes after the loop, when _maps holds them all.
        yield return new(DataSet, sources.Hash(files),
            () => new BundleWriter(DataSet).Add(new TextAsset("MapData", MapDataFile.Pack([.. files.Select(Data)]))).ToArray());
    }

    private PackedMap Data(string file)
    {
        var map = _maps[file];
        // Transfers name the bare file, _maps goes by the path with its folder. A map that is only
        // a picture is not in there, and the maker reports it as missing.
        return new MapDataMaker(map.Text, map.Plan, other => _maps.GetValueOrDefault("maps/" + other)?.Plan).Make();
    }

    private SceneMaker Scene(string file) => new(_maps[file].Plan, Mood.Known[_maps[file].Text.Mood]);

    private byte[] PackScene(string file, string address)
    {
        var (text, plan) = (_maps[file].Text, _maps[file].Plan);
        var painter = new MapPainter(plan.Site.Clay, plan.Ground, Mood.Known[text.Mood], plan.Site.Lamps, SceneMaker.PixelsPerUnit);
        var (scene, pieces) = Scene(file).Make();
        // The pieces are handed over as a count and a function that paints one by its index.
        return new BundleWriter(address).Add(new SceneAsset(text.Number.ToString(), scene)).Add(pieces.Count, i => painter.Paint(pieces[i])).ToArray();
    }

    private static byte[] PackText(string address, string text) =>
        new BundleWriter(address).Add(new TextAsset("effects", System.Text.Encoding.UTF8.GetBytes(text))).ToArray();

    /// <summary>A plan is large and quickly made: it is kept while somebody works with it, and as long as there is room.</summary>
    private sealed class Map(MapText text)
    {
        /// <summary>
        /// The plan may be collected once nobody holds it, and the next to ask builds it from the
        /// text again. So a change made to a plan from outside may be lost.
        /// </summary>
        private readonly WeakReference<MapPlan?> _kept = new(null);

        public MapText Text => text;

        public MapPlan Plan
        {
            get
            {
                if (_kept.TryGetTarget(out var kept)) return kept;
                var plan = new MapPlan(text);
                _kept.SetTarget(plan);
                return plan;
            }
        }
    }
}
