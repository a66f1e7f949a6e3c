/*
 * Runs a whole build. Plan asks each content kind for its products, and Build picks those that the
 * list of made files does not have, makes them in parallel and saves them through Write. Problems
 * are gathered from all threads instead of ending the build at the first, and they come back
 * sorted by file and line. The list of made files is saved at the end, so the next build can skip
 * what is done.
 */
using System.Collections.Concurrent;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder;

/// <summary>Makes everything in the output folder that is missing or older than its sources, and removes what has no source any more.</summary>
public static class Builder
{
    private const string ListName = ".made";

    /// <summary>The number of files made, and what is wrong with the content; a file with a problem is left as it was.</summary>
    public static (int Made, IReadOnlyList<Problem> Problems) Build(string contentFolder, string outputFolder)
    {
        KnowComponents();
        Directory.CreateDirectory(outputFolder);
        var made = MadeFiles.Read(Path.Combine(outputFolder, ListName));
        var problems = new ConcurrentBag<Problem>();
        var products = Plan(new Sources(contentFolder), problems);
        var missing = products.AsParallel().Where(product => !made.Has(product, Path.Combine(outputFolder, product.Path))).ToList();
        Note(() => made.Renew(missing));
        var count = 0;
        using var progress = new Progress(outputFolder, missing.Count);
        Parallel.ForEach(missing, new ParallelOptions { MaxDegreeOfParallelism = Memory.Fits(megabytes: 128) }, (product, loop) =>
        {
            try
            {
                var bytes = SharedFiles.Make(product);
                Write(Path.Combine(outputFolder, product.Path), bytes);
                // Noted only after the file is written, so a failed write is not recorded as made.
                made.Add(product, bytes);
                Interlocked.Increment(ref count);
            }
            catch (ContentException error) { foreach (var problem in error.Problems) problems.Add(problem); }
            catch (Exception error) when (Memory.RanOut(error))
            {
                problems.Add(Memory.Problem);
                // Stop begins no further products, though those already under way may finish.
                loop.Stop();
            }
            catch (IOException error) when (error is not (FileNotFoundException or DirectoryNotFoundException)) // the disk is full, most likely
            {
                // Further writes would probably fail the same way, so the loop stops. A file that
                // is not found concerns one product only and falls through to the last catch.
                problems.Add(new(product.Path, 0, error.Message));
                loop.Stop();
            }
            catch (Exception error) { problems.Add(new(product.Path, 0, error.ToString())); }
            progress.Step();
        });
        // Old files go only after a build without problems: a kind that failed to plan may lack
        // products here, and its good files would look left over.
        if (problems.IsEmpty)
            foreach (var old in made.Without(products).Select(old => Path.Combine(outputFolder, old)).Where(File.Exists)) File.Delete(old);
        Note(made.Write);
        return (count, [.. problems.Distinct().OrderBy(p => p.File, StringComparer.Ordinal).ThenBy(p => p.Line)]);

        void Note(Action write)
        {
            try { write(); }
            catch (IOException error) { problems.Add(new("", 0, $"the list of what is packed cannot be written: {error.Message}")); }
        }
    }

    /// <summary>Templates may use the game's own component classes.</summary>
    internal static void KnowComponents() => ComponentType.Register(typeof(com.game.data.DesignTables).Assembly);

    private static List<Product> Plan(Sources sources, ConcurrentBag<Problem> problems)
    {
        // Paths that differ only in case count as the same file, as they do on some file systems.
        var products = new Dictionary<string, Product>(StringComparer.OrdinalIgnoreCase);
        // Sorting makes the outcome repeatable: when two kinds claim a path, the one whose name
        // comes first gets it and the other is reported.
        foreach (var type in typeof(Builder).Assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(IContentKind)) && type.IsClass).OrderBy(type => type.Name))
        {
            try
            {
                foreach (var product in ((IContentKind)Activator.CreateInstance(type)!).Plan(sources))
                    if (!products.TryAdd(product.Path, product)) problems.Add(new(product.Path, 0, $"{type.Name} makes this file, which is made already"));
            }
            catch (ContentException error) { foreach (var problem in error.Problems) problems.Add(problem); }
        }
        return [.. products.Values];
    }

    /// <summary>The old file stays until the whole new one is on the disk.</summary>
    internal static void Write(string file, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // The block closes the new file, flushed to the disk, before the move puts it in the old
        // one's place.
        using (var fresh = File.Create(file + ".new"))
        {
            fresh.Write(bytes);
            fresh.Flush(flushToDisk: true);
        }
        File.Move(file + ".new", file, overwrite: true);
    }
}
