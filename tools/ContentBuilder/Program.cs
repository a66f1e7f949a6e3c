using Lanternvale.ContentBuilder.Tables;

// ContentBuilder <content folder> <file>: packs the design tables.
var (data, problems) = DesignDataBuilder.Build(args[0]);
foreach (var problem in problems)
    Console.Error.WriteLine(problem);
File.WriteAllBytes(args[1], data);
return problems.Count == 0 ? 0 : 1;
