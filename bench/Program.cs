Brackenride.Bench.SaveFileBench.Run();
